/**
 * Provides a palette and builds round SVG icons, in which one colour serves for both the lines and
 * the faint circle behind them.
 */
export const iconColours = {
  violet: '#6a3ff2',
  rose: '#d9466f',
  green: '#2f8f5b',
  amber: '#c97a12',
  blue: '#2f7f9e',
};

/**
 * `lines` is SVG markup in a space of 48 × 48, inserted unchanged. The image is twice that size,
 * so the line width of 2.4 appears as 4.8 pixels. The group sets stroke and fill, so the shapes in
 * `lines` need no colours of their own.
 */
export const drawIcon = (colour: string, lines: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 48 48">
<circle cx="24" cy="24" r="24" fill="${colour}" opacity=".14"/>
<g fill="none" stroke="${colour}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round">${lines}</g>
</svg>`;
