/*
 * Renders a person's name as `shownName` forms it, in a span.
 */
import { type Person, shownName } from './shownName';

interface UserNameProps extends Person {
  className?: string;
}

export function UserName({ className, ...person }: UserNameProps) {
  return <span className={className}>{shownName(person)}</span>;
}
