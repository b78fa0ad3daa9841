/** What a store or a record holds at a dotted path, such as "post.price"; nothing where the path leads nowhere. */
export const valueAt = (record: object | undefined, path: string): unknown =>
  path.split('.').reduce<unknown>((value, name) => Object(value)[name], record);

type EntryOf<Held, Name extends string> = Held extends readonly (infer Item)[]
  ? Name extends `${number}`
    ? Item
    : never
  : Held extends null | undefined
    ? never
    : Name extends keyof Held
      ? Held[Name]
      : never;

type AtPath<Held, Path extends string> = Path extends `${infer Name}.${infer Rest}`
  ? AtPath<EntryOf<Held, Name>, Rest>
  : EntryOf<Held, Path>;

/**
 * What a record holds at a dotted path, such as "user.name"; a path that leads nowhere takes no value. What stands at a
 * path that is put together while the app runs, as that of a form field, nobody can know.
 */
export type ValueAt<Held, Path extends string> =
  Record<never, never> extends Record<Path, never> ? unknown : AtPath<Held, Path>;
