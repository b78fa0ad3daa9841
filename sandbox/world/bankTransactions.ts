import { currencyOf } from '../money/money.ts';
import { refuse } from '../refuse.ts';
import type { Account } from '../seeds/accounts.ts';
import type { BankConnection, BankTransaction } from '../seeds/proofs.ts';
import { daysAgo } from '../seeds/time.ts';
import { state } from '../state.ts';
import { newId } from './newId.ts';

type SampleTransaction = [name: string | null, amount: string, note: string];

const monthlyTransactions: SampleTransaction[] = [
  ['Netflix International B.V.', '-17.99', 'SEPA DD NETFLIX'],
  ['Studio Rossi Srl', '1650.00', 'STIPENDIO'],
  ['Spotify AB', '-17.99', 'SEPA DD SPOTIFY FAMILY'],
  ['Condominio Via Roma 12', '-120.50', 'SPESE'],
  [null, '-50.00', 'PRELIEVO BANCOMAT 0412'],
  ['Disney Plus', '-11.99', 'SEPA DD DISNEY PLUS'],
  ['Supermercato Aurora', '-63.27', 'POS 8812'],
  ['Giulia Moretti', '4.50', 'cena'],
  ['Amministrazione Condominiale Residenza dei Tigli e delle Querce', '-8.00', 'BOLLO'],
];
const MONTHS = 3;

/** Sample transactions of the last three months, newest first. */
function transactionsOf(account: Account): BankTransaction[] {
  const currency = currencyOf(account);
  return Array.from({ length: MONTHS * monthlyTransactions.length }, (_, index) => {
    const [name, amount, note] = monthlyTransactions[index % monthlyTransactions.length] as SampleTransaction;
    const isPaid = amount.startsWith('-');
    return {
      id: newId(),
      valueDate: daysAgo(1 + index * 3).slice(0, 10),
      transactionAmount: { amount, currency },
      remittanceInformationUnstructured: note,
      creditorName: isPaid ? name : null,
      debtorName: isPaid ? null : name,
    };
  });
}

/** Refuses references of other accounts: the app reads the reference from the URL. */
export const findConnection = (account: Account, ref: unknown): BankConnection =>
  state.bankConnections.find((one) => one.ref === ref && one.accountId === account.id) ??
  refuse(404, 'UNKNOWN_REFERENCE');

export const importedTransactions = (account: Account): BankTransaction[] =>
  state.bankConnections
    .filter(({ accountId }) => accountId === account.id)
    .flatMap((one) => one.transactions);

/** Imports progress with each status request, not with time. */
export function importStatus(account: Account, ref: unknown): string {
  const connection = findConnection(account, ref);
  if (!connection.importResult || connection.pollsLeft === undefined) refuse(404, 'IMPORT_NOT_STARTED');
  if (connection.pollsLeft > 0 || connection.importResult === 'ENDLESS') {
    connection.pollsLeft -= 1;
    return 'IN_PROGRESS';
  }
  if (connection.importResult === 'SUCCESS' && !connection.transactions.length) {
    connection.transactions = transactionsOf(account);
  }
  return connection.importResult;
}
