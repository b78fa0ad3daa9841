/** Phones insert a typographic apostrophe, which the services reject. */
export const plainName = (text: string): string => text.replaceAll('’', "'");
