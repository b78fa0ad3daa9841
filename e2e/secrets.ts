import type { Visit } from './visit';

/** Matches digits only as a whole number, because a timestamp may contain the digits of a PIN. */
const containsSecret = (text: string, secret: string) =>
  /^\d+$/.test(secret) ? new RegExp(`(?<!\\d)${secret}(?!\\d)`).test(text) : text.includes(secret);

/**
 * Records console messages and requested URLs. The returned function lists those that contain one of the
 * secrets, and also checks storage, history and session recordings.
 */
export function watchSecrets({ page }: Visit) {
  const logLines: string[] = [];
  page.on('console', (message) => logLines.push(`console: ${message.text()}`));
  page.on('request', (request) => logLines.push(`address: ${request.url()}`));

  return async (...secrets: string[]): Promise<string[]> => {
    const pageEntries = await page.evaluate(async () => {
      const entries = [...Object.entries(localStorage), ...Object.entries(sessionStorage)];
      const databases = await indexedDB.databases();
      for (const { name = '' } of databases) {
        const openRequest = indexedDB.open(name);
        await new Promise((resolve) => openRequest.addEventListener('success', resolve));
        for (const table of openRequest.result.objectStoreNames) {
          const readRequest = openRequest.result.transaction(table).objectStore(table).getAll();
          await new Promise((resolve) => readRequest.addEventListener('success', resolve));
          entries.push([`${name}/${table}`, JSON.stringify(readRequest.result)]);
        }
        openRequest.result.close();
      }
      // The page as the session recorder sees it.
      const recordedPage = document.body.cloneNode(true) as HTMLElement;
      for (const part of recordedPage.querySelectorAll('[data-hj-suppress], script, style')) part.remove();
      const inputValues = [...recordedPage.querySelectorAll('input')].map(({ value }) => value);
      return [
        ...entries,
        ['history', JSON.stringify(window.history.state)],
        ['page', window.location.href],
        ['recording', [recordedPage.textContent, ...inputValues].join(' ')],
      ];
    });
    const records = [...logLines, ...pageEntries.map(([name, text]) => `${name}: ${text}`)];
    return records.filter((record) => secrets.some((secret) => containsSecret(record, secret)));
  };
}
