/** Whether a text has the form of an e-mail address. */
export const isEmail = (text: string): boolean => /^\S+@\S+\.\S+$/.test(text);
