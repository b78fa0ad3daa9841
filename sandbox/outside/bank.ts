/*
 * Plays the bank's website when a user connects an account. The page offers one button for each
 * possible import result and one to refuse. The choice is posted back to the same address, where
 * the result is stored on the connection in `state`, and the reply is the URL of the app to return
 * to. Both routes find the connection by the `ref` in the path, so it has to exist before the page
 * is opened.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { Env } from '../http.ts';
import { refuse } from '../refuse.ts';
import { banksOf } from '../seeds/banks.ts';
import { importResults } from '../seeds/proofs.ts';
import { state } from '../state.ts';
import { findAccount } from '../world/find.ts';

/**
 * Button texts by import result. Every entry of `importResults` needs a label here, as the page
 * looks each of them up.
 */
const optionLabels = {
  SUCCESS: 'Allow',
  FAILED: 'Allow, but the import fails',
  NO_TRANSACTIONS: 'Allow, for an account without transactions',
  ENDLESS: 'Allow, but the import never ends',
};

/**
 * Returns the connection object from `state` itself, not a copy, so the assignment in the POST
 * route is kept.
 */
const findConnection = (c: Context) =>
  state.bankConnections.find(({ ref }) => ref === c.req.param('ref')) ?? refuse(404, 'No such connection');

export const bank = new Hono<Env>()
  .get('/:ref', (c) => {
    const { accountId, bankId } = findConnection(c);
    const { marketCountry } = findAccount(accountId);
    // The list of banks depends on the account's country. If the bank isn't in it, its id serves
    // as the name, so the page still opens.
    const { name } = banksOf(marketCountry).find(({ id }) => id === bankId) ?? { name: bankId };
    // Hono's `html` escapes inserted strings such as the bank's name, but inserts the results of
    // nested `html` templates, here the buttons, as markup.
    return c.html(html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>${name}</title>
  <style>
    body { max-width: 24rem; margin: 24px auto; padding: 0 16px; color: #1d2b3a; font: 17px/1.5 system-ui; }
    button { width: 100%; min-height: 48px; margin: 6px 0; border: 1px solid #1f5f8b; border-radius: 8px; background: #fff;
      color: #1f5f8b; font: inherit; cursor: pointer; }
    button:first-of-type { background: #1f5f8b; color: #fff; }
  </style>
  <h1>${name}</h1>
  <p>May Mivelo read the transactions of your account for 90 days?</p>
  ${importResults.map((importResult) => html`<button value="${importResult}">${optionLabels[importResult]}</button>`)}
  <button value="">Refuse</button>
  <script>
    // Adds no history entry: in a frame on top of the app, it would intercept back navigation.
    for (const button of document.querySelectorAll('button')) {
      button.onclick = async () => {
        const response = await fetch(location.href, { method: 'POST', body: new URLSearchParams({ importResult: button.value }) });
        location.replace(await response.text());
      };
    }
  </script>
</html>`);
  })

  .post('/:ref', async (c) => {
    const connection = findConnection(c);
    const { importResult } = await c.req.parseBody();
    // Accepts only known results. Any other value, such as that of the button to refuse, gives
    // undefined and counts as a refusal below.
    const selectedResult = importResults.find((one) => one === importResult);
    // Setting parameters on a parsed URL keeps those that the app has put into its return address,
    // whereas appending text could produce a second question mark.
    const returnUrl = new URL(connection.redirectUrl);
    returnUrl.searchParams.set('ref', connection.ref);
    // Stored before the reply, so the result is already known when the browser returns to the app.
    // A refusal leaves the connection as it was and is reported only through the URL.
    if (selectedResult) connection.importResult = selectedResult;
    else {
      returnUrl.searchParams.set('error', 'UserCancelledSession');
      returnUrl.searchParams.set('details', 'The user has refused.');
    }
    // Plain text instead of a redirect: the page's `fetch` would follow a redirect itself, whereas
    // its script has to read the address and replace the page with it.
    return c.text(returnUrl.href);
  });
