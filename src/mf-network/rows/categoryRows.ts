import type { TextKey } from '../useTexts';

interface CategoryRow {
  categories: readonly [string, ...string[]];
  title: TextKey;
}

/** Rows of the home page, in order. A category can be part of two rows. */
export const categoryRows: readonly CategoryRow[] = [
  { categories: ['streaming'], title: 'carousel-byCategories-streaming' },
  { categories: ['music'], title: 'carousel-byCategories-music' },
  { categories: ['software', 'productivity', 'storage'], title: 'carousel-byCategories-software' },
  { categories: ['gaming'], title: 'carousel-byCategories-gaming' },
  { categories: ['reading'], title: 'carousel-byCategories-reading' },
  { categories: ['security'], title: 'carousel-byCategories-security' },
  { categories: ['privacy'], title: 'carousel-byCategories-privacy' },
  { categories: ['sport'], title: 'carousel-byCategories-sport' },
  { categories: ['documentary'], title: 'carousel-byCategories-documentary' },
  { categories: ['storage'], title: 'carousel-byCategories-storage' },
  { categories: ['education', 'documentary'], title: 'carousel-byCategories-education' },
  { categories: ['photography'], title: 'carousel-byCategories-photography' },
  { categories: ['other', 'teamwork'], title: 'carousel-byCategories-others' },
];
