// Stands in for Facebook's browser SDK, which returns only a token.
window.FB = {
  init() {},
  async login(callback) {
    const person = await window.sandboxOutside.chooseAccount('Facebook');
    callback(
      person
        ? { status: 'connected', authResponse: { accessToken: person.token } }
        : { status: 'unknown', authResponse: null },
    );
  },
};
setTimeout(() => window.fbAsyncInit?.());
