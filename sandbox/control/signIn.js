// Leaves a session where the app keeps its own, so that the app starts as after a log-in.
const settled = (request) =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function storeSession(token) {
  const opening = indexedDB.open('mivelo-vault', 1);
  opening.onupgradeneeded = () => {
    for (const table of ['keys', 'entries']) opening.result.createObjectStore(table);
  };
  const vault = await settled(opening);
  const table = (name) => vault.transaction(name, 'readwrite').objectStore(name);

  let key = await settled(table('keys').get('key'));
  if (!(key instanceof CryptoKey)) {
    key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    await settled(table('keys').put(key, 'key'));
  }
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const payload = new TextEncoder().encode(JSON.stringify({ token }));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, payload);
  await settled(table('entries').put({ iv, data }, 'AuthStore'));
  vault.close();
  new BroadcastChannel('mivelo-session').postMessage('changed');
}

const name = location.pathname.split('/').at(-1);
const reply = await fetch(`/_sandbox/api/cases/${name}/session${location.search}`, { method: 'POST' });
const { token, address, message } = await reply.json();
if (reply.ok) {
  await storeSession(token);
  location.replace(address);
} else document.querySelector('[role=status]').textContent = message;
