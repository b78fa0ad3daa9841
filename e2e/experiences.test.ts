import { describe, expect, it } from 'vitest';
import { Card } from './screens/Card';
import { DESKTOP, useVisit } from './visit';

const LESSONS = 400_112;
const TO_PAY = 400_134;
/** An experience with three places for €15 each. `DATE` is 19 February at 17:00. */
const PAGE = '/_sandbox/experiences/10002';
const DATE = 1_645_290_000_000;

describe('On a phone', () => {
  const visit = useVisit();

  it('sends a single request to join lessons, without asking for payment', async () => {
    const app = visit.current;
    await app.openCase('experience');
    await app.isAt(`/post/${LESSONS}?experience=1`);
    await app.press('Partecipa');
    await app.addFault({ path: '/mv-network/network/sharingRequests/createSharingRequest', twice: true });
    await app.press('Invia la richiesta');
    await app.isAt(`/post/${LESSONS}/checkout/success`);
    await app.open(`/post/${LESSONS}`);
    await app.sees('Richiesta inviata');
  });

  it("explains why an experience can't be joined, and hides the button", async () => {
    const app = visit.current;
    for (const [name, reason] of [
      ['experience-full', 'Tutti i posti sono occupati'],
      ['experience-closing', 'Questa esperienza è conclusa'],
    ] as const) {
      await app.openCase(name);
      await app.sees(reason);
      expect(await app.page.getByRole('button', { name: 'Partecipa' }).count()).toBe(0);
    }
  });
});

describe('The experience page on a phone', () => {
  const visit = useVisit();

  it('books a date step by step, also after a reload, and charges nothing', async () => {
    const app = visit.current;
    const dialog = app.page.getByRole('dialog');
    const press = (name: string) => dialog.getByRole('button', { name, exact: true }).click();
    await app.openCase('experience-page');
    await app.sees('17 Feb 2022');
    await app.press('Mostra le date');
    await press('calendario');
    await press('19 February 2022');
    await press('Seleziona Sat 19 Feb');
    await press('Una persona in più');
    await press('Continua');
    await app.page.reload();
    await dialog.getByText('€ 30.00').waitFor();
    await press('Procedi al pagamento');
    await new Card(app.page).type();
    await press('Paga € 30.00');
    await app.sees('NON ti addebiteremo alcun costo');
    expect(await app.requests('/mv-financial/financial/saveCard')).toEqual([]);
    await press('Chiudi');
    await app.isAt(PAGE);
  });

  it('goes back one step at a time, and restores the step after a reload', async () => {
    const app = visit.current;
    const dialog = app.page.getByRole('dialog');
    await app.openCase('experience-page');
    await app.press('Mostra le date');
    await dialog.getByRole('button', { name: 'Seleziona Sat 19 Feb' }).click();
    await dialog.getByRole('button', { name: 'Continua' }).click();
    await app.sees('La tua prenotazione:');
    await app.page.goBack();
    await app.isAt(`${PAGE}?modal=slot&date=${DATE}`);
    // Wait until the dialog and its step have restored their history entries.
    const waitForHistoryState = (state: string) =>
      app.page.waitForFunction(
        (expected) => `${window.history.state?.backSteps} ${window.location.search}`.startsWith(expected),
        state,
      );
    await waitForHistoryState('2 ?modal=slot');
    await app.page.reload();
    await app.sees('Quanti parteciperanno?');
    await waitForHistoryState('2 ?modal=slot');
    // Playwright's `goBack` skips history entries added without a user gesture, like the browser's own
    // button.
    const goBack = () => app.page.evaluate(() => window.history.back());
    await goBack();
    await app.sees('Seleziona una data');
    await waitForHistoryState('1 ?modal=date');
    await goBack();
    await app.isAt(PAGE);
  });

  it('ignores an invalid date or number of places in the URL', async () => {
    const app = visit.current;
    const dialog = app.page.getByRole('dialog');
    await app.openCase('experience-page');
    await app.sees('17 Feb 2022');
    for (const [slot, total] of [
      ['-3', '€ 15.00'],
      ['2.5', '€ 15.00'],
      ['99', '€ 45.00'],
    ]) {
      await app.open(`${PAGE}?date=${DATE}&modal=postInfo&slot=${slot}`);
      await dialog.getByText(String(total)).waitFor();
    }
    await app.open(`${PAGE}?date=1&modal=payment`);
    await app.sees('Seleziona una data');
  });

  it('shares a link that opens the same date', async () => {
    const app = visit.current;
    await app.openCase('experience-page');
    await app.press('Mostra le date');
    await app.page.getByRole('button', { name: 'Condividi Sat 19 Feb' }).click();
    const link = await app.page.getByRole('textbox', { name: 'Link' }).inputValue();
    expect(link).toBe(`${app.address}${PAGE}?date=${DATE}&modal=slot`);
    await app.page.goto(link);
    await app.sees('Quanti parteciperanno?');
  });
});

describe('On a wide screen', () => {
  const visit = useVisit({ viewport: DESKTOP });

  it('lets an accepted user pay once, and join the chat', async () => {
    const app = visit.current;
    await app.openCase('experience-to-pay');
    await app.press('Vai al pagamento');
    await app.isAt(`/post/${TO_PAY}/payment`);
    expect(await app.page.getByText('A new share every month').count()).toBe(0);
    await app.press(/^pay/i);
    await app.sees('You are in!');
    for (const button of ['Next', 'Next', 'Go to Chat']) await app.press(button);
    await app.page.getByRole('textbox', { name: 'Type something' }).fill('Ciao!');
    await app.isAt(`/post/${TO_PAY}/chat`);
  });

  it('shows the experience page in a phone frame', async () => {
    const app = visit.current;
    await app.open('/_sandbox/try/experience-page');
    await app.page.frameLocator('iframe').getByText('17 Feb 2022').waitFor();
  });

  it('lists experiences in a tab of their own when the experiment is active', async () => {
    const app = visit.current;
    await app.openCase('experiences-joined');
    await app.sees('Yoga del mattino');
    await app.press('Cineforum del giovedì');
    await app.sees('Partecipi a questa esperienza');
    await app.open('/sharings/joined');
    await app.sees("You haven't joined any group yet");
  });
});
