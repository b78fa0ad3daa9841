import { address, appUrl, withQuery } from '@/lib/address';
import { fetchFinancial } from '@/services/fetchers';

export interface Bank {
  id: string;
  name: string;
}

/** What a bank tells of an account. Money that left it has a negative amount. */
export interface BankTransaction {
  id: number;
  /** Not every bank tells it. */
  valueDate?: string;
  transactionAmount: { amount: string; currency: string };
  remittanceInformationUnstructured?: string;
  creditorName?: string;
  debtorName?: string;
}

/** What a bank sends the browser back with. */
export interface BankAnswer {
  /** Names the connection. */
  ref?: string;
  error: string;
  details: string;
}

const post = <Reply>(path: string, body?: object) =>
  fetchFinancial<Reply>(path, { method: 'POST', body: JSON.stringify(body) });

/** A country without banks may have no list at all. */
export async function fetchBanks(country: string): Promise<Bank[]> {
  const path = address`/nordigen/getCountryBankAccounts?country=${country}`;
  const banks = await fetchFinancial<Bank[] | null>(path);
  return (banks ?? []).filter(({ name }) => name);
}

/** Gives the address of the bank's page. */
export const buildLink = (institutionId: string) =>
  post<string>('/nordigen/buildLink', { redirectUrl: appUrl('nordigen-fallback'), institutionId });

export const startImport = (ref: string) => post(address`/nordigen/startImportTransactions/${ref}`);

export const reportFallback = ({ ref, error, details }: BankAnswer) =>
  post('/nordigen/fallback', { error, refId: ref, details });

export const askImport = (ref: string, time: number) =>
  fetchFinancial<string>(address`/nordigen/checkImportTransactions/${ref}?time=${time}`);

/** The list of an account's transactions, or of those that fit a text. */
export const transactionsPath = (ref: string, sought: string): string =>
  sought
    ? withQuery('/nordigen/search', { q: sought })
    : withQuery('/nordigen/getBankAccountTransactions', { refId: ref });
