// Connects a browser or phone with the push service. Returns a function that sets the user whose messages it
// receives.
window.sandboxPushLine = (hear) => {
  let line;
  const open = (userId, tellOpen) => {
    const address = new URL('/_sandbox/outside/push', location.origin);
    address.protocol = address.protocol.replace('http', 'ws');
    address.searchParams.set('user', userId);
    const own = new WebSocket(address.href);
    own.onopen = tellOpen;
    own.onmessage = ({ data }) => hear(JSON.parse(data));
    own.onclose = () => setTimeout(() => line === own && open(userId, tellOpen), 2000);
    line = own;
  };
  return (userId) =>
    new Promise((resolve) => {
      const former = line;
      open(userId, resolve);
      former?.close();
    });
};
