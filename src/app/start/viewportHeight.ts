/** Sets the visible height as CSS variables, as `100vh` includes the browser's toolbars on phones. */
function writeViewportHeight(): void {
  const { style } = document.documentElement;
  style.setProperty('--vh', `${window.innerHeight / 100}px`);
  style.setProperty('--app-height', `${window.innerHeight}px`);
}

export function followViewportHeight(): void {
  writeViewportHeight();
  window.addEventListener('resize', writeViewportHeight);
}
