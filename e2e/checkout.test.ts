import { describe, expect, it } from 'vitest';
import { blockStorage } from './blockStorage';
import { Card } from './screens/Card';
import { clickAtOnce, DESKTOP, useVisit, Visit } from './visit';

const FREE_SLOTS = 400_101;
const TO_PAY = 400_107;
const TO_RENEW = 400_114;
const TO_RENEW_TOO = 400_238;
const INVITED = 400_111;
const PAYMENT_STATUS_PATH = '/mv-network/network/requests/checkPaySharingRequests/*';
const SAVE_CARD_PATH = '/mv-financial/financial/saveCard';
const PAYMENT_PATH = '/mv-network/network/requests/paySharingRequest';

const isNew = ({ at }: { at: string }) => Date.parse(at) > Date.now() - 5 * 60_000;

async function charges(app: Visit, group: number): Promise<number> {
  const entries = await app.ledger();
  return entries.filter((entry) => entry.kind === 'charge' && entry.groupId === group && isNew(entry)).length;
}

async function openPayment(app: Visit) {
  await app.logIn('member@mivelo.test');
  await app.isHome();
  await app.open(`/post/${TO_PAY}`);
  await app.press('Go to payment');
  await app.isAt(`/post/${TO_PAY}/payment`);
}

describe('On a phone', () => {
  const visit = useVisit();

  it('sends a join request, and saves a card while the owner decides', async () => {
    const app = visit.current;
    await app.logIn('visitor@mivelo.test');
    await app.isHome();
    await app.open(`/post/${FREE_SLOTS}`);
    await app.press('Join the group');
    await app.press('Send the request');
    await app.sees('One or more fields are invalid');
    await app.page.getByRole('checkbox', { name: 'Family' }).check();
    await app.page.getByRole('checkbox', { name: /sharing rules/ }).check();
    await app.press('Send the request');
    await app.isAt(`/post/${FREE_SLOTS}/checkout/success`);

    await app.press('Add my card');
    await new Card(app.page).type();
    await app.press('Confirm');
    await app.isAt(`/post/${FREE_SLOTS}/checkout/payment-success`);
    await app.press('Back to the group');
    await app.sees('Request sent');
    expect(await charges(app, FREE_SLOTS)).toBe(0);
  });

  it("charges once when a declined card is replaced by one that needs the bank's confirmation", async () => {
    const app = visit.current;
    const card = new Card(app.page);
    await openPayment(app);
    await app.setPaymentCourse({ refusal: 'card_declined' });
    await app.press(/^pay/i);
    await app.sees('has been declined');

    await app.press('Another card');
    await card.type('4000002760003184');
    await app.press(/^pay/i);
    await card.answerBank('Confirm');
    await app.sees('You are in!');
    await app.isAt(`/post/${TO_PAY}`);
    expect(await charges(app, TO_PAY)).toBe(1);
  });

  it('charges nothing when a link opens another group while the card is being saved', async () => {
    const app = visit.current;
    await app.logIn('member@mivelo.test');
    await app.isHome();
    await app.goTo(`/post/${TO_PAY}`);
    await app.press('Go to payment');
    await app.press('Another card');
    await new Card(app.page).type('5555555555554444');
    await app.addFault({ path: SAVE_CARD_PATH, delay: 4000 });
    const saveCardRequest = app.page.waitForRequest((request) => request.url().includes(SAVE_CARD_PATH));
    await app.press(/^pay/i);
    await saveCardRequest;
    await app.goTo(`/post/${TO_RENEW}`);
    const loader = app.page.getByRole('status').filter({ hasText: /card/i });
    await loader.waitFor();
    await loader.waitFor({ state: 'detached' });
    await app.isAt(`/post/${TO_RENEW}`);
    // No payment has started, so the user can still pay for this group.
    await app.press(/renew|payment/i);
    await app.isAt(`/post/${TO_RENEW}/payment`);
    await app.page.getByRole('button', { name: /^pay/i, disabled: false }).waitFor();
    expect([await charges(app, TO_PAY), await charges(app, TO_RENEW)]).toEqual([0, 0]);
  });

  it("charges once when the page is reloaded while the payment's responses fail", async () => {
    const app = visit.current;
    await openPayment(app);
    await app.addFault({ path: PAYMENT_STATUS_PATH, status: 500, times: 99 });
    const statusRequest = app.page.waitForRequest((request) => request.url().includes('checkPaySharing'));
    await app.pressTwice(/^pay/i);
    await statusRequest;
    // Reload before the response arrives: the app would navigate at the same time.
    await app.page.reload();
    await app.clearFaults();
    await app.isAt(`/post/${TO_PAY}`);
    await app.page
      .getByRole('button', { name: /go to payment|credentials/i })
      .first()
      .waitFor();
    expect(await charges(app, TO_PAY)).toBe(1);
  });

  it('charges once for a double click in a browser without any storage', async () => {
    const app = visit.current;
    await app.page.addInitScript(blockStorage);
    await app.logIn('member@mivelo.test');
    await app.isHome();
    await app.goTo(`/post/${TO_PAY}`);
    await app.press('Go to payment');
    await app.pressTwice(/^pay/i);
    await app.sees('You are in!');
    expect(await charges(app, TO_PAY)).toBe(1);
  });
});

describe('On a wide screen', () => {
  const visit = useVisit({ viewport: DESKTOP });

  it('charges once when two tabs pay the same share', async () => {
    const app = visit.current;
    await openPayment(app);
    const otherTab = await app.page.context().newPage();
    await otherTab.goto(`${app.address}/post/${TO_PAY}`);
    await otherTab.getByRole('button', { name: 'Go to payment' }).click();
    await app.addFault({ path: PAYMENT_PATH, lose: true });
    const buttons = [app.page, otherTab].map((tab) => tab.getByRole('button', { name: /^pay/i }));
    for (const button of buttons) await button.waitFor();
    await clickAtOnce(buttons);
    // Only one tab shows the success dialog, but both move on.
    const waitForSuccess = (tab: typeof otherTab) => tab.getByText('You are in!').waitFor();
    await Promise.any([waitForSuccess(app.page), waitForSuccess(otherTab)]);
    for (const tab of [app.page, otherTab])
      await tab.getByRole('button', { name: 'See the credentials' }).waitFor();
    expect(await charges(app, TO_PAY)).toBe(1);
  });

  it('charges the price on the button when two tabs renew with one coupon', async () => {
    const app = visit.current;
    await app.openCase('one-coupon');
    const otherTab = new Visit(await app.page.context().newPage(), app.address);
    await otherTab.open(`/post/${TO_RENEW_TOO}`);
    for (const tab of [app, otherTab]) {
      await tab.press('Renew your share');
      await tab.page.getByRole('button', { name: 'Pay € 3.07' }).waitFor();
    }
    await app.setPaymentCourse({ waits: 4 });
    await app.press('Pay € 3.07');
    // Wait until the payment is requested. Otherwise, the other tab could pay first.
    await expect.poll(() => app.requests(PAYMENT_PATH)).toHaveLength(1);
    await otherTab.press('Pay € 3.07');
    await otherTab.sees('The price has changed meanwhile');
    await otherTab.press('Pay € 3.72');
    const payments = async () =>
      (await app.ledger()).filter(({ email, at }) => email.startsWith('one-coupon') && isNew({ at }));
    await expect.poll(async () => (await payments()).map(({ amount }) => amount.value)).toEqual([3.07, 3.72]);
  });

  it('reports a payment that fails after the user has left its page, and links back to it', async () => {
    const app = visit.current;
    await openPayment(app);
    await app.setPaymentCourse({ waits: 10, refusal: 'card_declined' });
    await app.press(/^pay/i);
    const otherTab = await app.page.context().newPage();
    await otherTab.goto(`${app.address}/post/${TO_PAY}`);
    await otherTab.getByRole('button', { name: 'Payment in progress' }).waitFor();
    await otherTab.close();
    await app.open('/account/wallet');
    await app.page.getByText("Your share isn't paid").waitFor({ timeout: 40_000 });
    await app.press('Try again');
    await app.isAt(`/post/${TO_PAY}`);
    await app.press('Go to payment');
    await app.press(/^pay/i);
    await app.sees('You are in!');
    expect(await charges(app, TO_PAY)).toBe(1);
  });

  it('lets an invited user request a place with a card, and pay once it is available', async () => {
    const app = visit.current;
    await app.logIn('visitor@mivelo.test');
    await app.isHome();
    await app.open(`/post/${INVITED}`);
    await app.press('Go to payment');
    await app.page.getByRole('checkbox', { name: 'Family' }).check();
    await app.page.getByRole('checkbox', { name: /sharing rules/ }).check();
    await app.press('Continue');
    await app.sees('You are protected');
    await app.press('Continue');
    await new Card(app.page).type();
    await app.press('Confirm');
    await app.isAt(`/post/${INVITED}/checkout/success`);
    const notificationDialog = app.page.getByRole('dialog', { name: 'RECEIVE NOTIFICATIONS' });
    await notificationDialog.getByRole('button', { name: 'Close' }).click();
    expect(await charges(app, INVITED)).toBe(0);

    await app.press('Go to payment');
    await app.press(/^pay/i);
    await app.sees('You are in!');
    expect(await charges(app, INVITED)).toBe(1);
  });
});
