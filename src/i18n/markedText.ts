/** Part of a text. `style` contains class names. */
export interface TextSegment {
  style: string;
  value: string;
}

/** Markers in texts, with the classes of the values that replace them. */
const MARKER_STYLES: Record<string, string> = {
  '££': 'tft',
  $$: 'tfr',
  '%%': '',
  '&&': 'tfsb',
  '##': 'touchable violet',
  '§§': 'violet tfb',
};

const MARKER = /(££|\$\$|%%|&&|##|§§)/;

/** Italian contracts the article before the 8th and the 11th: "l’11 marzo", "dall’8 maggio". */
const contractArticle = (precedingText: string, value = '') =>
  /^(0?8|11)\s[a-z]/.test(value)
    ? precedingText.replace(/\b(i|a|da|de)l $/, (_word, start) => (start === 'i' ? 'l’' : `${start}ll’`))
    : precedingText;

/**
 * Splits a text at its markers and replaces them by the values, in order. Markers without a value are
 * removed.
 */
export function cutAtMarkers(text: string, values: readonly string[], isItalian = false): TextSegment[] {
  return text
    .split(MARKER)
    .map((piece, index) =>
      index % 2 === 0
        ? { style: '', value: isItalian ? contractArticle(piece, values[index / 2]) : piece }
        : { style: MARKER_STYLES[piece] ?? '', value: values[(index - 1) / 2] ?? '' },
    );
}
