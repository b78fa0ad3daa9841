import { type Person, shownName } from './shownName';

interface UserNameProps extends Person {
  style?: string;
}

export function UserName({ style, ...person }: UserNameProps) {
  return <span className={style}>{shownName(person)}</span>;
}
