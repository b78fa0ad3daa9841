import type { Visit } from './visit';

/** Matches digits only as a whole number, because a timestamp may contain the digits of a PIN. */
const containsSecret = (text: string, secret: string) =>
  /^\d+$/.test(secret) ? new RegExp(`(?<!\\d)${secret}(?!\\d)`).test(text) : text.includes(secret);

/**
 * Records console messages and requested URLs. The returned function lists those that contain one of the
 * secrets, and also checks storage, history and session recordings.
 */
export function watchSecrets({ page }: Visit) {
  const seen: string[] = [];
  page.on('console', (message) => seen.push(`console: ${message.text()}`));
  page.on('request', (request) => seen.push(`address: ${request.url()}`));

  return async (...secrets: string[]): Promise<string[]> => {
    const stored = await page.evaluate(async () => {
      const entries = [...Object.entries(localStorage), ...Object.entries(sessionStorage)];
      const databases = await indexedDB.databases();
      for (const { name = '' } of databases) {
        const opening = indexedDB.open(name);
        await new Promise((done) => opening.addEventListener('success', done));
        for (const table of opening.result.objectStoreNames) {
          const reading = opening.result.transaction(table).objectStore(table).getAll();
          await new Promise((done) => reading.addEventListener('success', done));
          entries.push([`${name}/${table}`, JSON.stringify(reading.result)]);
        }
        opening.result.close();
      }
      // The page as the session recorder sees it.
      const recorded = document.body.cloneNode(true) as HTMLElement;
      for (const part of recorded.querySelectorAll('[data-hj-suppress], script, style')) part.remove();
      const typed = [...recorded.querySelectorAll('input')].map(({ value }) => value);
      return [
        ...entries,
        ['history', JSON.stringify(window.history.state)],
        ['page', window.location.href],
        ['recording', [recorded.textContent, ...typed].join(' ')],
      ];
    });
    const places = [...seen, ...stored.map(([name, text]) => `${name}: ${text}`)];
    return places.filter((place) => secrets.some((secret) => containsSecret(place, secret)));
  };
}
