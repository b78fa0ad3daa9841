/** Where the fields of a form keep their values: any store of the app. */
export interface BoundStore {
  set(path: string, value: unknown): void;
}
