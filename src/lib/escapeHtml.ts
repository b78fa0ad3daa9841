const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
  '\n': '<br />',
};

/** Somebody's words for where HTML is read: they stay words, and their lines stay lines. */
export const escapeHtml = (text: unknown): string =>
  String(text).replace(/[&<>"'\n]/g, (sign) => entities[sign] as string);
