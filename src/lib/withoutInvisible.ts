/** For e-mail addresses and codes: when pasted, they can contain invisible characters, with which they don't work. */
export const withoutInvisible = (text: string): string => text.replace(/\p{Cf}/gu, '');
