interface TestWindow {
  happyDOM: { setViewport: (viewport: { width: number }) => void };
}

/** Media queries and `innerWidth` follow. Tests begin at 1024 px. */
export function setScreenWidth(width: number): void {
  (window as unknown as TestWindow).happyDOM.setViewport({ width });
}
