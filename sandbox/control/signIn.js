// Writes a session to the app's own storage, so that the app starts signed in. Tables, names and encryption
// are those of `src/device/browserVault.ts` and `src/services/session.ts`.
const requestResult = (request) =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openVault() {
  const request = indexedDB.open('mivelo-vault', 1);
  request.onupgradeneeded = () => {
    for (const table of ['keys', 'entries']) request.result.createObjectStore(table);
  };
  const vault = await requestResult(request);
  return (name) => vault.transaction(name, 'readwrite').objectStore(name);
}

async function encrypt(table, entry) {
  let key = await requestResult(table('keys').get('key'));
  if (!(key instanceof CryptoKey)) {
    key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    await requestResult(table('keys').put(key, 'key'));
  }
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(JSON.stringify(entry));
  return { iv, data: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text) };
}

/** Signs out if the token is null. */
async function storeSession(token) {
  const table = await openVault();
  const entry = token && (await encrypt(table, { token }));
  await requestResult(
    entry ? table('entries').put(entry, 'AuthStore') : table('entries').delete('AuthStore'),
  );
  new BroadcastChannel('mivelo-session').postMessage('changed');
}

const name = location.pathname.split('/').at(-1);
const response = await fetch(`/_sandbox/api/cases/${name}/session${location.search}`, { method: 'POST' });
const { token, kept, rooms, address, message } = await response.json();
if (response.ok) {
  for (const [key, value] of Object.entries(kept ?? {}))
    localStorage.setItem(`CapacitorStorage.${key}`, JSON.stringify(value));
  for (const [key, height] of Object.entries(rooms ?? {})) localStorage.setItem(key, height);
  await storeSession(token);
  location.replace(address);
} else document.querySelector('[role=status]').textContent = message;
