// Phone plugin for signing in with the phone's accounts, as strict as on Android.
globalThis.sandboxSocialLogin = () => {
  const names = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };
  const required = {
    google: ['webClientId'],
    facebook: ['appId', 'clientToken'],
    apple: ['clientId', 'redirectUrl'],
  };
  const ready = new Set();
  let facebookToken;

  return {
    initialize(settings) {
      for (const [provider, given] of Object.entries(settings)) {
        const missing = required[provider].find((name) => !given[name]);
        if (missing) throw new Error(`${provider}.${missing} is null or empty`);
        ready.add(provider);
      }
    },

    async login({ provider }) {
      if (!ready.has(provider)) throw new Error(`Cannot find provider '${provider}'.`);
      const person = await window.sandboxOutside.chooseAccount(names[provider]);
      if (!person) throw Object.assign(new Error('Login cancelled'), { code: 'USER_CANCELLED' });
      const { token, name: givenName, surname: familyName, email } = person;
      if (provider === 'facebook') {
        if (facebookToken && facebookToken !== token)
          throw new Error('User logged in as different Facebook user.');
        facebookToken = token;
        // At the first log-in, the response contains no token.
        return { provider, result: { accessToken: null, profile: { email }, isLimitedLogin: true } };
      }
      const profile = { givenName, familyName, email };
      return {
        provider,
        result: { responseType: 'online', idToken: token, accessToken: { token }, profile },
      };
    },

    logout({ provider }) {
      if (provider === 'facebook') facebookToken = undefined;
    },

    getAuthorizationCode() {
      if (!facebookToken) throw new Error('No valid access token found');
      return { accessToken: facebookToken };
    },
  };
};
