/** Gives the style sheets the height that is really visible: phones count their bars into "100vh". */
function writeViewportHeight(): void {
  const { style } = document.documentElement;
  style.setProperty('--vh', `${window.innerHeight / 100}px`);
  style.setProperty('--app-height', `${window.innerHeight}px`);
}

export function followViewportHeight(): void {
  writeViewportHeight();
  window.addEventListener('resize', writeViewportHeight);
}
