import type { ReactNode } from 'react';
import { ScreenLink } from '../../ScreenLink';
import { useSearchTexts } from '../useSearchTexts';
import './SearchSection.css';

interface SearchSectionProps {
  title: string;
  /** Path of the search for all results of this kind. */
  more?: string | undefined;
  children: ReactNode;
}

export function SearchSection({ title, more, children }: SearchSectionProps) {
  const { t } = useSearchTexts();
  return (
    <section className="SearchSection">
      <div className="SearchSection--head">
        <h2>{title}</h2>
        {more && (
          <ScreenLink to={more} replace aria-label={`${t('carousel-see-all')}: ${title}`}>
            {t('carousel-see-all')}
          </ScreenLink>
        )}
      </div>
      {children}
    </section>
  );
}
