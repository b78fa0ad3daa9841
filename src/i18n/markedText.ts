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

/** Cuts a text at its markers, which take the values in order. A marker left without a value shows nothing. */
export function cutAtMarkers(text: string, values: readonly string[]): TextSegment[] {
  return text
    .split(MARKER)
    .map((piece, index) =>
      index % 2 === 0
        ? { style: '', value: piece }
        : { style: MARKER_STYLES[piece] ?? '', value: values[(index - 1) / 2] ?? '' },
    );
}
