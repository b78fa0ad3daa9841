/** Empties a database instead of deleting it, because the app keeps its connections open. */
async function clearDatabase(name: string): Promise<void> {
  const database = await new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(name);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  const tables = [...database.objectStoreNames];
  if (tables.length) {
    await new Promise<void>((resolve, reject) => {
      const transaction = database.transaction(tables, 'readwrite');
      transaction.oncomplete = () => resolve();
      transaction.onerror = () => reject(transaction.error);
      for (const table of tables) transaction.objectStore(table).clear();
    });
  }
  database.close();
}

export async function clearStorage(): Promise<void> {
  localStorage.clear();
  sessionStorage.clear();
  for (const { name } of await indexedDB.databases()) if (name) await clearDatabase(name);
}
