import { escapeHtml } from '@/lib/escapeHtml';

/**
 * Formats a support ticket as HTML: the escaped message, and the device information in a collapsed section.
 */
export function ticketContent(message: string, appDetails: Record<string, unknown>): string {
  const items = Object.entries(appDetails)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `<li>\n<strong>${escapeHtml(name)}</strong>: ${escapeHtml(value)}\n</li>`);
  return [
    escapeHtml(message),
    '<hr />',
    '<details>',
    '  <summary>App Details</summary>',
    '  <ul>',
    items.join(' '),
    '  </ul>',
    '</details>',
  ].join('\n');
}
