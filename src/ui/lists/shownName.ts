export interface Person {
  name?: string | null;
  surname?: string | null;
  /** Leaves out most of the surname, where others needn't know who it is. */
  secret?: boolean;
}

/** A person's name as lists show it. */
export function shownName({ name, surname, secret = false }: Person): string {
  const [initial] = surname ?? '';
  return [name, secret ? initial && `${initial}.` : surname].filter(Boolean).join(' ');
}
