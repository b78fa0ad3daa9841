type KeyOf<Entry, Name extends string> = Entry extends string | readonly string[]
  ? Name
  : `${Name}.${KeysOf<Entry>}`;

/** All dotted keys of a dictionary, such as "Validation.min". */
export type KeysOf<Group> = {
  [Name in keyof Group & (string | number)]: KeyOf<Group[Name], `${Name}`>;
}[keyof Group & (string | number)];
