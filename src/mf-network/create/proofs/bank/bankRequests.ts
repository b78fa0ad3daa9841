import { appUrl, urlPath, withQuery } from '@/lib/urls';
import { fetchFinancial } from '@/services/fetchers';

export interface Bank {
  id: string;
  name: string;
}

/** Transaction as provided by the bank. Outgoing payments have a negative amount. */
export interface BankTransaction {
  id: number;
  /** Not every bank provides it. */
  valueDate?: string;
  transactionAmount: { amount: string; currency: string };
  remittanceInformationUnstructured?: string;
  creditorName?: string;
  debtorName?: string;
}

/** Parameters of the redirect from the bank. */
export interface BankRedirect {
  /** Id of the bank connection. */
  ref?: string;
  error: string;
  details: string;
}

const post = <ResponseData>(path: string, body?: object) =>
  fetchFinancial<ResponseData>(path, { method: 'POST', body: JSON.stringify(body) });

/** The API may return null for countries without banks. */
export async function fetchBanks(country: string): Promise<Bank[]> {
  const path = urlPath`/nordigen/getCountryBankAccounts?country=${country}`;
  const banks = await fetchFinancial<Bank[] | null>(path);
  return (banks ?? []).filter(({ name }) => name);
}

/** Resolves to the URL of the bank's page. */
export const buildLink = (institutionId: string) =>
  post<string>('/nordigen/buildLink', { redirectUrl: appUrl('nordigen-fallback'), institutionId });

export const startImport = (ref: string) => post(urlPath`/nordigen/startImportTransactions/${ref}`);

export const reportFallback = ({ ref, error, details }: BankRedirect) =>
  post('/nordigen/fallback', { error, refId: ref, details });

export const fetchImportStatus = (ref: string, time: number) =>
  fetchFinancial<string>(urlPath`/nordigen/checkImportTransactions/${ref}?time=${time}`);

/** Path of an account's transactions, or of the search in them. */
export const transactionsPath = (ref: string, searchText: string): string =>
  searchText
    ? withQuery('/nordigen/search', { q: searchText })
    : withQuery('/nordigen/getBankAccountTransactions', { refId: ref });
