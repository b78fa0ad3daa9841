type Start = () => unknown;

let starts: readonly Start[] | undefined;
let isDue = false;

/** To be called for a user whose first screen stands. A feature that fails keeps no other from loading. */
export function startFeatures(): void {
  isDue = !starts;
  for (const start of starts ?? []) Promise.resolve().then(start).catch(console.warn);
}

/** The app tells once what its features load when a user starts. The user may have been quicker. */
export function setUserStarts(given: readonly Start[]): void {
  starts = given;
  if (isDue) startFeatures();
}
