/** Store with the values of a form. */
export interface BoundStore {
  set(path: string, value: unknown): void;
}
