import { describe, expect, it } from 'vitest';
import { DESKTOP, useVisit } from './visit';

const LESSONS = 400_112;
const TO_PAY = 400_134;

describe('On a phone', () => {
  const visit = useVisit();

  it('somebody asks to take part in lessons, once, and is asked nothing for it', async () => {
    const app = visit.current;
    await app.tries('experience');
    await app.isAt(`/post/${LESSONS}?experience=1`);
    await app.press('Partecipa');
    await app.breaks({ path: '/mv-network/network/sharingRequests/createSharingRequest', twice: true });
    await app.press('Invia la richiesta');
    await app.isAt(`/post/${LESSONS}/checkout/success`);
    await app.open(`/post/${LESSONS}`);
    await app.sees('Richiesta inviata');
  });

  it('says who can no longer take part, and offers no button for it', async () => {
    const app = visit.current;
    for (const [name, reason] of [
      ['experience-full', 'Tutti i posti sono occupati'],
      ['experience-closing', 'Questa esperienza è conclusa'],
    ] as const) {
      await app.tries(name);
      await app.sees(reason);
      expect(await app.page.getByRole('button', { name: 'Partecipa' }).count()).toBe(0);
    }
  });
});

describe('On a wide screen', () => {
  const visit = useVisit({ viewport: DESKTOP });

  it('who was accepted pays once, and finds the others in the chat', async () => {
    const app = visit.current;
    await app.tries('experience-to-pay');
    await app.press('Vai al pagamento');
    await app.isAt(`/post/${TO_PAY}/payment`);
    expect(await app.page.getByText('A new share every month').count()).toBe(0);
    await app.press(/^pay/i);
    await app.sees('You are in!');
    for (const button of ['Next', 'Next', 'Done']) {
      await app.page.getByRole('dialog').getByRole('button', { name: button }).click();
    }
    await app.isAt(`/post/${TO_PAY}/chat`);
  });
});
