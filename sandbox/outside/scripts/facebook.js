// Stands in for Facebook's browser SDK. Like the real one it tells nothing about the person but a token.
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
