/** Value at a dotted path, such as "post.price", or undefined if the path doesn't exist. */
export const valueAt = (record: object | undefined, path: string): unknown =>
  path.split('.').reduce<unknown>((value, name) => Object(value)[name], record);

type EntryOf<Data, Name extends string> = Data extends readonly (infer Item)[]
  ? Name extends `${number}`
    ? Item
    : never
  : Data extends null | undefined
    ? never
    : Name extends keyof Data
      ? Data[Name]
      : never;

type AtPath<Data, Path extends string> = Path extends `${infer Name}.${infer Rest}`
  ? AtPath<EntryOf<Data, Name>, Rest>
  : EntryOf<Data, Path>;

/**
 * Type of the value at a dotted path, such as "user.name". `never` if the path doesn't exist, `unknown` if
 * the path is only known at runtime, such as that of a form field.
 */
export type ValueAt<Data, Path extends string> =
  Record<never, never> extends Record<Path, never> ? unknown : AtPath<Data, Path>;
