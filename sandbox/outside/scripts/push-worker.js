// Stands in for the push service's worker. The browser's developer tools can send it a push message to show.
self.addEventListener('push', (event) => {
  event.waitUntil(
    self.registration.showNotification('Mivelo', { body: event.data?.text(), icon: '/logo.png' }),
  );
});
self.addEventListener('notificationclick', (event) => {
  event.notification.close();
  event.waitUntil(self.clients.openWindow('/feed'));
});
