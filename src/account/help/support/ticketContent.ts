import { escapeHtml } from '@/lib/escapeHtml';

/**
 * What support reads: the person's words, and folded away below them what their device says of itself. The help desk shows it
 * as HTML, so nothing of all that may be markup.
 */
export function ticketContent(words: string, appDetails: Record<string, unknown>): string {
  const items = Object.entries(appDetails)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `<li>\n<strong>${escapeHtml(name)}</strong>: ${escapeHtml(value)}\n</li>`);
  return [
    escapeHtml(words),
    '<hr />',
    '<details>',
    '  <summary>App Details</summary>',
    '  <ul>',
    items.join(' '),
    '  </ul>',
    '</details>',
  ].join('\n');
}
