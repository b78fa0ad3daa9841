/** Phones write "’" where the services know "'" only. */
export const plainName = (typed: string): string => typed.replaceAll('’', "'");
