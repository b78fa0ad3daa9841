import { textAsHtml } from '@/lib/textAsHtml';

/**
 * What support reads: the person's words, and folded away below them what their device says of itself. The help desk shows it
 * as HTML, so nothing of all that may be markup.
 */
export function ticketContent(words: string, appDetails: Record<string, unknown>): string {
  const items = Object.entries(appDetails)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `<li>\n<strong>${textAsHtml(name)}</strong>: ${textAsHtml(value)}\n</li>`);
  return [
    textAsHtml(words),
    '<hr />',
    '<details>',
    '  <summary>App Details</summary>',
    '  <ul>',
    items.join(' '),
    '  </ul>',
    '</details>',
  ].join('\n');
}
