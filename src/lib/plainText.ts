/** A text as it is compared with what somebody types: without accents, so that "o" finds "Österreich", and in small letters. */
export const plainText = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
