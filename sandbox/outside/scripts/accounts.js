// Sign-in window of the log-in providers, with a list of test accounts.
// Tests choose in advance: `window.sandboxOutside.account` is an e-mail address or a name, or null to close
// the window.
(() => {
  window.sandboxOutside ??= {};

  const STYLE = `
    sandbox-accounts dialog { width: min(92vw, 360px); padding: 24px; border: 0; border-radius: 16px; color: #2b2a33;
      background: #fff; font: 16px/1.4 system-ui, sans-serif; box-shadow: 0 12px 48px #0006; }
    sandbox-accounts h2 { margin: 0 0 4px; font-size: 20px; }
    sandbox-accounts p { margin: 0 0 12px; color: #5d5a6b; }
    sandbox-accounts button { display: block; width: 100%; min-height: 48px; margin: 0 0 8px; padding: 8px 12px;
      border: 1px solid #8c86a8; border-radius: 10px; color: inherit; background: #fff; font: inherit; text-align: left;
      cursor: pointer; }
    sandbox-accounts small { display: block; color: #5d5a6b; }
    sandbox-accounts label { display: block; margin: 0 0 16px; }
    sandbox-accounts :focus-visible { outline: 3px solid #6a3ff2; outline-offset: 2px; }`;

  const element = (name, properties, ...children) => {
    const node = Object.assign(document.createElement(name), properties);
    node.append(...children);
    return node;
  };

  function askForAccount(provider, people) {
    return new Promise((resolve) => {
      const hasExpired = element('input', { type: 'checkbox' });
      const choose = (person) => () => {
        host.remove();
        resolve(person && { ...person, token: hasExpired.checked ? 'expired' : person.token });
      };
      const buttons = people.map((person) => {
        const description = [
          person.email ?? 'no e-mail address',
          person.hasAccount ? 'has an account' : 'new at Mivelo',
          `${person.knows.length + person.writesTo.length} contacts`,
        ].join(', ');
        const label = [`${person.name} ${person.surname}`, element('small', {}, description)];
        return element('button', { type: 'button', onclick: choose(person) }, ...label);
      });
      const dialog = element(
        'dialog',
        { ariaLabel: `Sign in with ${provider}`, oncancel: choose() },
        element('h2', {}, `Sign in with ${provider}`),
        element('p', {}, `This window stands in for ${provider}'s.`),
        ...buttons,
        element('label', {}, hasExpired, ' The sign-in has expired'),
        element('button', { type: 'button', onclick: choose() }, 'Close'),
      );
      const host = element('sandbox-accounts', {}, element('style', {}, STYLE), dialog);
      document.body.append(host);
      dialog.showModal();
    });
  }

  /** Resolves to the selected person, or to undefined if the window was closed. */
  window.sandboxOutside.chooseAccount = async (provider) => {
    const response = await fetch(`/_sandbox/outside/people/${provider.toUpperCase()}`);
    const people = await response.json();
    const { account } = window.sandboxOutside;
    if (account === undefined) return askForAccount(provider, people);
    return people.find(({ name, email }) => account && (account === name || account === email));
  };
})();
