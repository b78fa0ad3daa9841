// Simulates a phone: runs before the app and provides the plugins of a native shell.
// Tests and the bar on the screen control it through `window.sandboxPhone`.
(() => {
  const STORAGE_KEY = 'sandboxPhone';
  const settings = {
    build: '2812',
    connected: true,
    /** Whether Google's connection check works. Otherwise Android reports a Wi-Fi as not connected. */
    isChecked: true,
    /** Biometric sensor: 3 for fingerprint, 4 for face, 0 for none. */
    biometryType: 3,
    /** Who uses the sensor: "ask" shows a dialog; tests set "owner", "stranger" or "nobody". */
    touchedBy: 'ask',
    camera: true,
    /** Permission to read the address book: "granted", "denied", or "limited" to selected contacts. */
    contacts: 'granted',
    /** URL that led to the installation, such as "https://store.test/?utm_source=x". */
    installReferrer: '',
    ...JSON.parse(localStorage.getItem(STORAGE_KEY) ?? '{}'),
  };
  const statusBar = { visible: true, style: 'LIGHT', color: '#FFFFFF', overlays: false, height: 24 };
  let textZoom = 1;

  const listeners = new Map();
  let lastListener = 0;
  const notify = (plugin, eventName, data) => {
    const listening = [...listeners.values()].filter(
      (listener) => listener.plugin === plugin && listener.eventName === eventName,
    );
    for (const { callback } of listening) callback(data);
    return listening.length > 0;
  };
  /** Links that were opened before the app listened. The phone keeps them. */
  const waitingLinks = [];

  const networkStatus = () => {
    const hasNetwork = settings.connected && navigator.onLine;
    return { connected: hasNetwork && settings.isChecked, connectionType: hasNetwork ? 'wifi' : 'none' };
  };
  const tellNetwork = () => notify('Network', 'networkStatusChange', networkStatus());
  addEventListener('online', tellNetwork);
  addEventListener('offline', tellNetwork);

  let sourceDialog;
  const askForSource = ({ promptLabelHeader, promptLabelPhoto, promptLabelPicture, promptLabelCancel }) =>
    new Promise((resolve) => {
      sourceDialog.returnValue = '';
      sourceDialog.querySelector('h2').textContent = promptLabelHeader ?? 'Photo';
      const labels = [promptLabelPhoto ?? 'From Photos', promptLabelPicture ?? 'Take Picture'];
      for (const [index, button] of sourceDialog.querySelectorAll('button').entries()) {
        button.textContent = [...labels, promptLabelCancel ?? 'Cancel'][index];
      }
      sourceDialog.onclose = () => resolve(sourceDialog.returnValue);
      sourceDialog.showModal();
    });
  const readFile = (file) =>
    new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onload = () => resolve(reader.result);
      reader.onerror = () => reject(reader.error);
      reader.readAsDataURL(file);
    });
  const chooseFile = () =>
    new Promise((resolve) => {
      const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
      input.onchange = () => resolve(input.files[0]);
      input.oncancel = () => resolve();
      input.click();
    });
  /** Returns a gradient as the photo. Its colour depends on the time. */
  const takePhoto = () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 3000, height: 4000 });
    const context = canvas.getContext('2d');
    const gradient = context.createLinearGradient(0, 0, 3000, 4000);
    gradient.addColorStop(0, `hsl(${(Date.now() / 1000) % 360} 70% 60%)`);
    gradient.addColorStop(1, '#2b2a33');
    context.fillStyle = gradient;
    context.fillRect(0, 0, 3000, 4000);
    return canvas.toDataURL('image/jpeg', 0.9);
  };

  const refusals = {
    stranger: ['Not recognised', 'authenticationFailed'],
    nobody: ['Cancelled', 'userCancel'],
  };
  let sensorDialog;
  const waitForTouch = (title) =>
    new Promise((resolve) => {
      sensorDialog.returnValue = '';
      sensorDialog.querySelector('h2').textContent = title;
      sensorDialog.onclose = () => resolve(sensorDialog.returnValue);
      sensorDialog.showModal();
    });

  let overlay;
  let bar;

  const plugins = {
    App: {
      getInfo: () => ({ name: 'Mivelo', id: 'test.mivelo.app', build: settings.build, version: '2.812' }),
      getState: () => ({ isActive: document.visibilityState === 'visible' }),
      getLaunchUrl: () => undefined,
      exitApp: () => top.location.assign('/_sandbox'),
    },
    AppUpdate: {
      getAppUpdateInfo: () => ({
        currentVersionName: '2.812',
        currentVersionCode: settings.build,
        updateAvailability: 1,
      }),
      openAppStore: () => open('/_sandbox/outside/site/app-store'),
    },
    BiometricAuthNative: {
      checkBiometry: () => ({
        isAvailable: settings.biometryType > 0,
        biometryType: settings.biometryType,
        biometryTypes: settings.biometryType > 0 ? [settings.biometryType] : [],
      }),
      internalAuthenticate: async ({ androidTitle, reason }) => {
        const { touchedBy } = settings;
        const person = touchedBy === 'ask' ? await waitForTouch(androidTitle ?? reason) : touchedBy;
        if (person === 'owner') return;
        // `person` is empty if the Escape key closed the dialog.
        const [message, code] = refusals[person] ?? refusals.nobody;
        throw Object.assign(new Error(message), { code });
      },
    },
    Camera: {
      getPhoto: async (options) => {
        const source = options.source === 'PROMPT' ? await askForSource(options) : options.source;
        if (source === 'CAMERA') {
          if (!settings.camera) throw new Error('User denied access to camera');
          return { dataUrl: takePhoto(), format: 'jpeg' };
        }
        const file = source === 'PHOTOS' ? await chooseFile() : undefined;
        if (!file) throw new Error('User cancelled photos app');
        return { dataUrl: await readFile(file), format: file.type === 'image/png' ? 'png' : 'jpeg' };
      },
    },
    Contacts: {
      checkPermissions: () => ({ contacts: settings.contacts }),
      requestPermissions: () => ({ contacts: settings.contacts }),
      getContact: ({ contactId, projection }) => {
        const contact = sandboxAddressBook().find((one) => one.contactId === contactId);
        if (!contact) throw new Error('Contact not found.');
        return { contact: { contactId, image: projection.image ? contact.image : undefined } };
      },
      getContacts: ({ projection }) => {
        // In full size, the pictures of all contacts would be too much for an iPhone.
        if (projection.image) throw new Error('Out of memory');
        if (settings.contacts === 'denied') throw new Error('Permission is required to access contacts.');
        const people = sandboxAddressBook().slice(0, settings.contacts === 'limited' ? 10 : undefined);
        const requestedFields = Object.keys(projection).filter((part) => projection[part]);
        return {
          contacts: people.map(({ contactId, ...parts }) => ({
            contactId,
            ...Object.fromEntries(requestedFields.map((part) => [part, parts[part]])),
          })),
        };
      },
    },
    Device: {
      getId: () => ({ identifier: 'sandbox-phone' }),
      getInfo: () => ({
        name: 'Sandbox phone',
        model: 'SB-1',
        platform: 'android',
        operatingSystem: 'android',
        osVersion: '15',
        androidSDKVersion: 35,
        manufacturer: 'Mivelo',
        isVirtual: true,
        webViewVersion: '140',
      }),
      getLanguageCode: () => ({ value: navigator.language.slice(0, 2).toLowerCase() }),
      getLanguageTag: () => ({ value: navigator.language }),
    },
    InstallReferrer: {
      getReferrerDetails: () => ({ referrerUrl: encodeURIComponent(settings.installReferrer) }),
    },
    Network: { getStatus: networkStatus },
    Share: {
      canShare: () => ({ value: true }),
      share: ({ title, text, url }) => {
        if (!confirm(`Send by another app?\n\n${[title, text, url].filter(Boolean).join('\n\n')}`))
          throw new Error('Share canceled');
        return { activityType: 'test.messages' };
      },
    },
    SocialLogin: sandboxSocialLogin(),
    StatusBar: {
      getInfo: () => ({ ...statusBar }),
      setStyle: ({ style }) => Object.assign(statusBar, { style }),
      setBackgroundColor: ({ color }) => Object.assign(statusBar, { color }),
      setOverlaysWebView: ({ overlay }) => Object.assign(statusBar, { overlays: overlay }),
      show: () => Object.assign(statusBar, { visible: true }),
      hide: () => Object.assign(statusBar, { visible: false }),
    },
    /** Simulates a second web view on top of the app with an iframe. */
    WebOverlay: {
      open: ({ url, x, y, width, height }) => {
        overlay?.remove();
        overlay = Object.assign(document.createElement('iframe'), { src: url, title: 'Outside page' });
        overlay.style.cssText = `left:${x}px;top:${y}px;width:${width}px;height:${height}px`;
        bar.append(overlay);
      },
      close: () => overlay?.remove(),
    },
    TextZoom: {
      get: () => ({ value: textZoom }),
      getPreferred: () => ({ value: 1 }),
      set: ({ value }) => {
        textZoom = value;
      },
    },
  };
  for (const [name, plugin] of Object.entries(plugins)) {
    plugin.removeListener = ({ callbackId }) => listeners.delete(callbackId);
    plugin.removeAllListeners = () => {
      for (const [id, one] of listeners) if (one.plugin === name) listeners.delete(id);
    };
  }

  window.CapacitorCustomPlatform = { name: 'android', plugins };
  // The plugin layer looks up native plugins here. For all others it uses the web implementation.
  window.Capacitor = {
    PluginHeaders: Object.entries(plugins).map(([name, plugin]) => ({
      name,
      methods: [
        { name: 'addListener', rtype: 'callback' },
        ...Object.keys(plugin).map((method) => ({ name: method, rtype: 'promise' })),
      ],
    })),
    nativePromise: async (plugin, method, options = {}) => plugins[plugin][method](options),
    nativeCallback: async (plugin, _method, { eventName }, callback) => {
      lastListener += 1;
      listeners.set(String(lastListener), { plugin, eventName, callback });
      if (eventName === 'appUrlOpen') waitingLinks.splice(0).forEach(sandboxPhone.openLink);
      return String(lastListener);
    },
  };

  const sandboxPhone = {
    back: () => notify('App', 'backButton', { canGoBack: history.length > 1 }),
    /** Opens a deep link, as another app would. */
    openLink(url) {
      if (!notify('App', 'appUrlOpen', { url })) waitingLinks.push(url);
    },
    setConnected(connected) {
      sandboxPhone.change({ connected });
      tellNetwork();
    },
    /** Saves changed settings. Those that the app only reads at its start require a reload. */
    change(changes) {
      Object.assign(settings, changes);
      localStorage.setItem(STORAGE_KEY, JSON.stringify(settings));
    },
    settings,
    statusBar,
  };
  window.sandboxPhone = sandboxPhone;

  const BAR = `
    <style>
      :host { position: fixed; top: 40%; right: 0; z-index: 2147483647; font: 14px/1 system-ui, sans-serif; }
      details { display: flex; border-radius: 10px 0 0 10px; background: #2b2a33; color: #fff; opacity: 0.85; }
      details[open] { opacity: 1; }
      summary { padding: 12px 6px; cursor: pointer; list-style: none; }
      button { display: block; width: 100%; min-height: 40px; padding: 0 14px; border: 0; border-top: 1px solid #56536a;
        background: none; color: inherit; font: inherit; text-align: left; cursor: pointer; }
      dialog { width: min(92vw, 320px); padding: 16px 0 0; border: 0; border-radius: 16px; background: #2b2a33; color: #fff; }
      h2 { margin: 0; padding: 0 14px 16px; font-size: 16px; line-height: 1.4; }
      iframe { position: fixed; border: 0; background: #fff; }
      :focus-visible { outline: 3px solid #ff9f1c; outline-offset: -3px; }
    </style>
    <details>
      <summary aria-label="Phone">⋮</summary>
      <button id="back">Back button</button>
      <button id="link">Open a link …</button>
      <button id="message">Open the last message</button>
      <button id="network"></button>
      <button id="camera"></button>
      <button id="contacts"></button>
      <button id="leave">Leave the phone</button>
    </details>
    <dialog id="source">
      <form method="dialog">
        <h2></h2>
        <button value="PHOTOS"></button>
        <button value="CAMERA"></button>
        <button value=""></button>
      </form>
    </dialog>
    <dialog id="sensor">
      <form method="dialog">
        <h2></h2>
        <button value="owner">Touch the sensor</button>
        <button value="stranger">Touch it with a wrong finger</button>
        <button value="nobody">Cancel</button>
      </form>
    </dialog>`;

  addEventListener('DOMContentLoaded', () => {
    const host = document.createElement('sandbox-phone');
    // A closed shadow root keeps these buttons away from the app's styles and tests.
    bar = host.attachShadow({ mode: 'closed' });
    bar.innerHTML = BAR;
    sensorDialog = bar.getElementById('sensor');
    sourceDialog = bar.getElementById('source');
    const network = bar.getElementById('network');
    const nameNetwork = () => {
      network.textContent = settings.connected ? 'Go offline' : 'Go online';
    };
    nameNetwork();
    network.onclick = () => {
      sandboxPhone.setConnected(!settings.connected);
      nameNetwork();
    };
    const camera = bar.getElementById('camera');
    const nameCamera = () => {
      camera.textContent = settings.camera ? 'Forbid the camera' : 'Allow the camera';
    };
    nameCamera();
    camera.onclick = () => {
      sandboxPhone.change({ camera: !settings.camera });
      nameCamera();
    };
    const contacts = bar.getElementById('contacts');
    const access = ['granted', 'limited', 'denied'];
    const nameContacts = () => {
      contacts.textContent = `Contacts: ${settings.contacts}`;
    };
    nameContacts();
    contacts.onclick = () => {
      sandboxPhone.change({ contacts: access[(access.indexOf(settings.contacts) + 1) % access.length] });
      nameContacts();
    };
    bar.getElementById('back').onclick = sandboxPhone.back;
    bar.getElementById('link').onclick = () => {
      const link = prompt('Which link does another app open?', `${location.origin}/`);
      if (link) sandboxPhone.openLink(link);
    };
    bar.getElementById('message').onclick = () =>
      sandboxPhone.openNotification() || alert('No message has come.');
    bar.getElementById('leave').onclick = () => top.location.assign('/_sandbox/browser');
    document.documentElement.append(host);
  });
})();
