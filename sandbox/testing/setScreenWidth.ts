interface TestWindow {
  happyDOM: { setViewport: (viewport: { width: number }) => void };
}

/** Also updates media queries and `innerWidth`. Tests start at 1024 px. */
export function setScreenWidth(width: number): void {
  (window as unknown as TestWindow).happyDOM.setViewport({ width });
}
