import type { ReactNode } from 'react';
import { ScreenLink } from '../ScreenLink';
import './CategoryCard.css';

interface CategoryCardProps {
  title: string;
  icon: ReactNode;
  to: string;
  selected?: boolean;
}

/** Tile that links a service to its groups. */
export function CategoryCard({ title, icon, to, selected = false }: CategoryCardProps) {
  const [firstWord = '', ...otherWords] = title.split(' ');
  return (
    <ScreenLink to={to} className="CategoryCard" aria-current={selected || undefined} title={title}>
      <span className="CategoryCard--icon" aria-hidden="true">
        {icon}
      </span>
      <span className="CategoryCard--title">
        <span>{firstWord}</span> <span>{otherWords.join(' ')}</span>
      </span>
    </ScreenLink>
  );
}
