/** A round sign of lines over a faint ground. */
export const drawSign = (colour: string, lines: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 48 48">
<circle cx="24" cy="24" r="24" fill="${colour}" opacity=".14"/>
<g fill="none" stroke="${colour}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round">${lines}</g>
</svg>`;
