type KeyOf<Entry, Name extends string> = Entry extends string | readonly string[]
  ? Name
  : `${Name}.${KeysOf<Entry>}`;

/** Every dotted key of a dictionary: "Validation.min". */
export type KeysOf<Group> = {
  [Name in keyof Group & (string | number)]: KeyOf<Group[Name], `${Name}`>;
}[keyof Group & (string | number)];
