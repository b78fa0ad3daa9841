import { Fragment, type ReactNode } from 'react';
import { ScreenLink } from '../ScreenLink';
import './CategoryCard.css';

interface CategoryCardProps {
  title: string;
  icon: ReactNode;
  to: string;
  selected?: boolean;
}

/** A word that is too long may break where another begins in it, as in "CuriosityStream". */
const breakable = (word: string) =>
  word
    .replace(/(\p{Ll})(?=\p{Lu})/gu, '$1\n')
    .split('\n')
    .map((part, place) => (
      <Fragment key={part}>
        {place > 0 && <wbr />}
        {part}
      </Fragment>
    ));

/** A service as a tile that leads to its groups. */
export function CategoryCard({ title, icon, to, selected = false }: CategoryCardProps) {
  const [first = '', ...rest] = title.split(' ');
  return (
    <ScreenLink to={to} className="CategoryCard" data-selected={selected || undefined} title={title}>
      <span className="CategoryCard--icon" aria-hidden="true">
        {icon}
      </span>
      <span className="CategoryCard--title">
        <span>{breakable(first)}</span> <span>{rest.join(' ')}</span>
      </span>
    </ScreenLink>
  );
}
