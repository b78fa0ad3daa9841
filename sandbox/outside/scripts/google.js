// Stands in for Google's sign-in script.
window.gapi = {
  load: (_module, { callback }) => setTimeout(callback),
  auth2: {
    init: () => Promise.resolve(),
    getAuthInstance: () => ({
      async signIn() {
        const person = await window.sandboxOutside.chooseAccount('Google');
        if (!person) throw { error: 'popup_closed_by_user' };
        return {
          getAuthResponse: () => ({ id_token: person.token, access_token: person.token }),
          getBasicProfile: () => ({
            getGivenName: () => person.name,
            getFamilyName: () => person.surname,
            getEmail: () => person.email,
          }),
        };
      },
    }),
  },
};
