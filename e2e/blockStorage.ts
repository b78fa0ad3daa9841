/** Makes all storage and cross-tab APIs throw, as in a browser that blocks site data. For `addInitScript`. */
export function blockStorage() {
  const refuse = () => {
    throw new DOMException('The operation is insecure.', 'SecurityError');
  };
  for (const storage of ['localStorage', 'sessionStorage', 'indexedDB', 'caches'])
    Object.defineProperty(window, storage, { get: refuse });
  window.BroadcastChannel = class {
    constructor() {
      refuse();
    }
  } as unknown as typeof BroadcastChannel;
  Object.defineProperty(navigator, 'locks', { value: { request: async () => refuse() } });
}
