/** Whether a text from a link is a valid group id, safe to use in paths. */
export const isGroupId = (text: string | null | undefined): text is string => /^\d+$/.test(text ?? '');
