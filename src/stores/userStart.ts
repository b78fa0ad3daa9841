type Start = () => unknown;

let starts: readonly Start[] = [];

/** The app tells once what its features load when a user starts. */
export function setUserStarts(given: readonly Start[]): void {
  starts = given;
}

/** To be called for a user whose first screen stands. A feature that fails keeps no other from loading. */
export function startFeatures(): void {
  for (const start of starts) Promise.resolve().then(start).catch(console.warn);
}
