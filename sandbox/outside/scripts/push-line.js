// Connects a browser or phone to the push service. Returns a function that selects the user whose messages
// arrive.
window.sandboxPushLine = (onMessage) => {
  let activeSocket;
  const open = (userId, onOpen) => {
    const url = new URL('/_sandbox/outside/push', location.origin);
    url.protocol = url.protocol.replace('http', 'ws');
    url.searchParams.set('user', userId);
    const socket = new WebSocket(url.href);
    socket.onopen = onOpen;
    socket.onmessage = ({ data }) => onMessage(JSON.parse(data));
    socket.onclose = () => setTimeout(() => activeSocket === socket && open(userId, onOpen), 2000);
    activeSocket = socket;
  };
  return (userId) =>
    new Promise((resolve) => {
      const previousSocket = activeSocket;
      open(userId, resolve);
      previousSocket?.close();
    });
};
