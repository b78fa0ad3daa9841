/** Ids from links become part of addresses: only digits are one. */
export const isGroupId = (text: string | null | undefined): text is string => /^\d+$/.test(text ?? '');
