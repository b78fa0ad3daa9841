// Connects a browser or phone to the push service. Returns a function that selects the user whose messages
// arrive.
window.sandboxPushLine = (onMessage) => {
  let line;
  const open = (userId, onOpen) => {
    const address = new URL('/_sandbox/outside/push', location.origin);
    address.protocol = address.protocol.replace('http', 'ws');
    address.searchParams.set('user', userId);
    const own = new WebSocket(address.href);
    own.onopen = onOpen;
    own.onmessage = ({ data }) => onMessage(JSON.parse(data));
    own.onclose = () => setTimeout(() => line === own && open(userId, onOpen), 2000);
    line = own;
  };
  return (userId) =>
    new Promise((resolve) => {
      const former = line;
      open(userId, resolve);
      former?.close();
    });
};
