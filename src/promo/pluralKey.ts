/**
 * Last part of translation keys that depend on a count, e.g. `Title.single`. Without a count, the text uses
 * the plural.
 */
export const pluralKey = (count: number | undefined) => (count === 1 ? 'single' : 'multiple');
