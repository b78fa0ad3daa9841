// Phone plugin for push notifications, with a tray for those that haven't been opened.
(() => {
  const tray = [];
  let show;
  let open;
  /** Notification that was opened before the app had set its handler. */
  let opened;

  const receiveFor = sandboxPushLine((additionalData) => {
    const notification = { body: additionalData.text, additionalData };
    const complete = (shown) => shown && tray.push(shown);
    if (show) show({ getNotification: () => notification, complete });
    else complete(notification);
  });

  window.plugins = {
    OneSignal: {
      setAppId: (appId) => tellSandbox('push', 'setAppId', appId),
      setNotificationOpenedHandler(handler) {
        open = handler;
        if (opened) handler(opened);
        opened = undefined;
      },
      setNotificationWillShowInForegroundHandler(handler) {
        show = handler;
      },
      setExternalUserId(id, onDone) {
        tellSandbox('push', 'setExternalUserId', id);
        receiveFor(id).then(onDone);
      },
      promptForPushNotificationsWithUserResponse: (onAnswer) => onAnswer(true),
    },
  };

  /** Opens the latest notification, or presses one of its buttons ("accept", "decline"). */
  window.sandboxPhone.openNotification = (actionId) => {
    const notification = tray.pop();
    if (!notification) return false;
    const press = { action: { actionId }, notification };
    if (open) open(press);
    else opened = press;
    return true;
  };
})();
