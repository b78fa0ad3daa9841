import type { Account } from '../seeds/accounts.ts';
import type { Money } from '../seeds/money.ts';
import { state } from '../state.ts';

/** Converts the sandbox's whole cents to the units of the API. */
export const money = (cents: number, currency: string): Money => ({ value: cents / 100, currency });

export const centsOf = ({ value }: Money): number => Math.round(value * 100);

export const currencyOf = ({ marketCountry }: Pick<Account, 'marketCountry'>): string =>
  state.currencies[marketCountry] ?? 'EUR';
