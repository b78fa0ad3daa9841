/** What a store or a record holds at a dotted path, such as "post.price"; nothing where the path leads nowhere. */
export const valueAt = (record: object | undefined, path: string): unknown =>
  path.split('.').reduce<unknown>((value, name) => Object(value)[name], record);
