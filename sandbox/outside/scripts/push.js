// Stands in for the push service's browser SDK. For easier testing, messages arrive even without the
// browser's permission.
(() => {
  const listeners = [];
  const receiveFor = sandboxPushLine((data) => {
    for (const listener of listeners) listener({ data });
  });
  window.OneSignal = {
    async init(options) {
      tellSandbox('push', 'init', options);
    },
    on(event, listener) {
      if (event === 'notificationDisplay') listeners.push(listener);
    },
    setExternalUserId(id) {
      tellSandbox('push', 'setExternalUserId', id);
      return receiveFor(id);
    },
    registerForPushNotifications: () => Notification.requestPermission(),
    isPushNotificationsSupported: () => 'PushManager' in window && 'Notification' in window,
    isPushNotificationsEnabled: async () => Notification.permission === 'granted',
  };
})();
