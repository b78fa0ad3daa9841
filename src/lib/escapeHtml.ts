const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
  '\n': '<br />',
};

/** Escapes a text for use in HTML. Line breaks become `<br />`. */
export const escapeHtml = (text: unknown): string =>
  String(text).replace(/[&<>"'\n]/g, (sign) => entities[sign] as string);
