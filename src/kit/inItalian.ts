import { literalCurrencyToSymbol, type MoneyLike } from '@/lib/Money';
import { MomentStore } from './MomentStore';

/*
 * Experiences take place in Italian and are told in it, whatever the language of the app. Their amounts and dates read as
 * their texts do.
 */

export const priceInItalian = ({ value, currency }: MoneyLike): string =>
  literalCurrencyToSymbol(currency) + value.toFixed(2).replace('.', ',');

export const dateInItalian = (time: number, pattern: string): string =>
  MomentStore.e(time).locale('it').format(pattern);
