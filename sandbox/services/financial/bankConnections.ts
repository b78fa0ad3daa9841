import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { pageOf } from '../../paging.ts';
import { refuse } from '../../refuse.ts';
import { banksOf } from '../../seeds/banks.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findConnection, importedTransactions, importStatus } from '../../world/bankTransactions.ts';

/** Number of status requests until an import completes. */
const IMPORT_POLLS = 2;

/** Import of bank transactions through an open-banking provider. */
export const bankConnections = new Hono<Env>()
  .get('/nordigen/getCountryBankAccounts', signedIn, (c) => c.json(banksOf(c.req.query('country') ?? '')))

  /** Returns the URL of the bank's page. */
  .post('/nordigen/buildLink', signedIn, (c) => {
    const { redirectUrl = '', institutionId = '' } = fieldsOf<Record<string, string>>(c.var.body);
    const { account } = c.var;
    const isOurs = URL.canParse(redirectUrl) && new URL(redirectUrl).pathname === '/nordigen-fallback';
    if (!isOurs || !banksOf(account.marketCountry).some(({ id }) => id === institutionId))
      refuse(400, 'INVALID_INSTITUTION');
    const ref = randomUUID();
    state.bankConnections.push({
      ref,
      accountId: account.id,
      bankId: institutionId,
      redirectUrl,
      transactions: [],
    });
    return c.text(new URL(`/_sandbox/outside/bank/${ref}`, redirectUrl).href);
  })

  .post('/nordigen/startImportTransactions/:ref', signedIn, (c) => {
    const connection = findConnection(c.var.account, c.req.param('ref'));
    if (!connection.importResult) refuse(400, 'NOT_AUTHORISED_BY_BANK');
    if (connection.pollsLeft !== undefined) refuse(409, 'ALREADY_STARTED');
    connection.pollsLeft = IMPORT_POLLS;
    return emptyResponse(c);
  })
  .get('/nordigen/checkImportTransactions/:ref', signedIn, (c) =>
    c.text(importStatus(c.var.account, c.req.param('ref'))),
  )
  /** Called when the bank redirects the user back with an error. */
  .post('/nordigen/fallback', signedIn, (c) => {
    const { refId } = fieldsOf<{ refId: string | null }>(c.var.body);
    if (refId) findConnection(c.var.account, refId);
    return emptyResponse(c);
  })

  .get('/nordigen/getBankAccountTransactions', signedIn, (c) =>
    c.json(pageOf(c, findConnection(c.var.account, c.req.query('refId')).transactions)),
  )
  .get('/nordigen/search', signedIn, (c) => {
    const query = (c.req.query('q') ?? '').trim().toLowerCase();
    const matchingTransactions = importedTransactions(c.var.account).filter((transaction) =>
      [transaction.creditorName, transaction.debtorName, transaction.remittanceInformationUnstructured].some(
        (text) => text?.toLowerCase().includes(query),
      ),
    );
    return c.json(pageOf(c, matchingTransactions));
  });
