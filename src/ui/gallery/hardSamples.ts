/*
 * Supplies overlong texts and complete option lists for countries and dial codes.
 */
import { phonePrefixes } from '@/services/phonePrefixes';

/** Extremely long values, to test layouts. */
export const longName = 'Massimiliano Alessandro Della Valle-Bianchi';
export const longMail = 'massimiliano.alessandro.dellavalle.bianchi@posta-elettronica-certificata.example.it';
export const longText = Array.from(
  { length: 12 },
  (_, index) =>
    `${index + 1}. Whoever shares a subscription keeps to the rules of its service, and tells the others first.`,
).join('\n\n');

const regions = new Intl.DisplayNames('en', { type: 'region' });
const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/**
 * Tries all 26 × 26 = 676 pairs from AA to ZZ.
 */
export const countries = letters
  .flatMap((first) => letters.map((second) => first + second))
  .flatMap((code) => {
    const name = regions.of(code);
    // `of` answers the code itself when it knows no name, so such pairs are dropped, while `IT`
    // gives `{ input: 'Italy', output: 'IT' }`.
    return name && name !== code ? [{ input: name, output: code }] : [];
  })
  .sort((one, other) => one.input.localeCompare(other.input));

export const dialCodes = phonePrefixes.map(({ label, value }) => ({ name: label, value }));
