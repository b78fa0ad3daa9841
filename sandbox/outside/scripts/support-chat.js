// Stands in for the help desk's chat widget. It has the same functions and a button, but no chat.
(() => {
  const LOAD_MS = 50;
  let listeners = {};
  const emit = (name, response) => {
    for (const listener of listeners[name] ?? []) listener(response);
  };
  let button;
  let isLoaded = false;
  let user;

  /** Like the real widget, keeps the user in the page's storage until `user.clear`, even if another one signs in. */
  const STORAGE_KEY = 'sandbox-support-chat';
  const storedUser = () => JSON.parse(localStorage.getItem(STORAGE_KEY)) ?? undefined;

  function addButton(isHidden) {
    button = document.createElement('button');
    button.type = 'button';
    button.hidden = isHidden;
    button.textContent = 'Support chat';
    button.style.cssText =
      'position:fixed;right:16px;bottom:88px;z-index:1000;padding:12px 18px;border:0;border-radius:24px;background:#6a3ff2;color:#fff;font:600 15px system-ui';
    button.onclick = () => alert('This is where the support chat opens.');
    document.body.append(button);
  }

  window.fcWidget = {
    /** Like the real one, does nothing while there is a widget. */
    init({ externalId, restoreId, config } = {}) {
      if (button) return;
      user = restoreId ? { externalId, restoreId } : storedUser();
      addButton(Boolean(config?.headerProperty?.hideChatButton));
      setTimeout(() => {
        isLoaded = true;
        emit('widget:loaded');
      }, LOAD_MS);
    },
    on(name, listener) {
      listeners[name] = [...(listeners[name] ?? []), listener];
    },
    user: {
      async get(_query, callback) {
        const response = user ? { status: 200, data: user } : { status: 401 };
        callback?.(response);
        return response;
      },
      async setProperties(properties) {
        const isNew = !user;
        user = { ...user, ...properties, restoreId: user?.restoreId ?? crypto.randomUUID() };
        localStorage.setItem(STORAGE_KEY, JSON.stringify(user));
        if (isNew) emit('user:created', { status: 200, data: user });
      },
      async clear() {
        if (!user) throw { status: 401 };
        user = undefined;
        localStorage.removeItem(STORAGE_KEY);
      },
    },
    /** The real one only asks its iframe to end the chat. So it does nothing until that has loaded. */
    destroy() {
      if (!isLoaded) return;
      setTimeout(() => {
        button?.remove();
        button = undefined;
        isLoaded = false;
        emit('widget:destroyed');
        listeners = {};
      });
    },
  };
})();
