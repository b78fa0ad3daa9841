/** A piece of a text; the style names classes of the text element. */
export interface TextSegment {
  style: string;
  value: string;
}

/** What stands for a marker in a text, and the style that the marker gives to its value. */
const MARKER_STYLES: Record<string, string> = {
  '££': 'tft',
  $$: 'tfr',
  '%%': '',
  '&&': 'tfsb',
  '##': 'touchable violet',
  '§§': 'violet tfb',
};

const MARKER = /(££|\$\$|%%|&&|##|§§)/;

/** Italian runs the word before the 8th and the 11th of a month into them: "l’11 marzo", "dall’8 maggio". */
const elided = (before: string, value = '') =>
  /^(0?8|11)\s[a-z]/.test(value)
    ? before.replace(/\b(i|a|da|de)l $/, (_word, start) => (start === 'i' ? 'l’' : `${start}ll’`))
    : before;

/** Cuts a text at its markers, which take the values in order. A marker left without a value shows nothing. */
export function cutAtMarkers(text: string, values: readonly string[], isItalian = false): TextSegment[] {
  return text
    .split(MARKER)
    .map((piece, index) =>
      index % 2 === 0
        ? { style: '', value: isItalian ? elided(piece, values[index / 2]) : piece }
        : { style: MARKER_STYLES[piece] ?? '', value: values[(index - 1) / 2] ?? '' },
    );
}
