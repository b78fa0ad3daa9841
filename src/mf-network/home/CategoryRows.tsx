import { categoryRows } from '../rows/categoryRows';
import { LazyCarousel, type LazyCarouselProps } from '../rows/LazyCarousel';
import { useHomeTexts } from './useHomeTexts';

/** What other people share, a row for each interest. */
export function CategoryRows(row: Omit<LazyCarouselProps, 'title' | 'servicesCategory'>) {
  const { t } = useHomeTexts();
  return (
    <>
      <p className="NetworkHome--others">{t('home-others-carousels-title')}</p>
      {categoryRows.map(({ categories, title }) => (
        <LazyCarousel key={title} {...row} servicesCategory={categories} title={t(title)} />
      ))}
    </>
  );
}
