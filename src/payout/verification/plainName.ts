/** Phones insert a typographic apostrophe, which the services reject. */
export const plainName = (typed: string): string => typed.replaceAll('’', "'");
