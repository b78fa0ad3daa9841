// Stands in for Apple's sign-in script.
window.AppleID = {
  auth: {
    init() {},
    async signIn() {
      const person = await window.sandboxOutside.chooseAccount('Apple');
      if (!person) throw { error: 'popup_closed_by_user' };
      const { token, name, surname, email } = person;
      return {
        authorization: { id_token: token },
        user: { email, name: { firstName: name, lastName: surname } },
      };
    },
  },
};
