import { describe, expect, it } from 'vitest';
import { Card } from './screens/Card';
import { Phone } from './screens/Phone';
import { useVisit, type Visit } from './visit';

const UNPAID_GROUP = 400_107;
const PAYMENT_PATH = `/post/${UNPAID_GROUP}/payment`;

async function openPayment(app: Visit) {
  await app.logIn('member@mivelo.test');
  await app.isHome();
  await app.open(`/post/${UNPAID_GROUP}`);
  await app.press('Go to payment');
  await app.isAt(PAYMENT_PATH);
}

async function pressBack(app: Visit, times = 3) {
  for (let remaining = times; remaining > 0; remaining--) {
    await app.page.evaluate(() => window.history.back());
    await app.page.waitForTimeout(150);
  }
}

describe('Dialogs and overlays', () => {
  const visit = useVisit();

  it('keep the card details while offline', async () => {
    const app = visit.current;
    const card = new Card(app.page);
    await openPayment(app);
    await app.press('Another card');
    await card.type('5555555555554444');
    await app.page.context().setOffline(true);
    await app.sees("You're offline");
    await app.page.context().setOffline(false);
    await app.press(/^pay/i);
    await app.sees('You are in!');
    expect(await app.requests('/mv-financial/financial/saveCard')).toHaveLength(1);
  });

  it('block back navigation during a payment, and are closed by it afterwards', async () => {
    const app = visit.current;
    const card = new Card(app.page);
    await openPayment(app);
    await app.press('Another card');
    await card.type('4000002760003184');
    await app.press(/^pay/i);
    await app.sees('Your payment is on its way');
    await pressBack(app);
    await app.isAt(PAYMENT_PATH);
    await card.answerBank('Confirm');
    await app.sees('You are in!');
    await app.isAt(`/post/${UNPAID_GROUP}`);
    // The dialog registers its back handler shortly after it opens.
    await expect.poll(() => app.page.evaluate(() => Object(window.history.state).backSteps)).toBe(1);
    await pressBack(app, 1);
    await app.page.getByText('You are in!').waitFor({ state: 'detached' });
    await app.isAt(`/post/${UNPAID_GROUP}`);
    // For members of a group, going back leads to the home.
    await pressBack(app, 1);
    await app.isAt(app.home);
  });

  it('leave the way back open if the page is reloaded while the bank’s window is open', async () => {
    const app = visit.current;
    const card = new Card(app.page);
    await app.openCase('wallet');
    await app.goTo('/credit-card');
    await app.press('Replace card');
    await card.type('4000002500003155');
    await app.press('Save card');
    await card.isAtBank();
    await app.page.reload();
    await app.sees('Replace card');
    await app.waitForHistory();
    await app.press('Back');
    await app.isAt('/account/wallet');
  });

  it('keep the input of the page if their code can’t be loaded, and open on the next press', async () => {
    const app = visit.current;
    await app.page.setViewportSize({ width: 1280, height: 900 });
    await app.logIn('visitor@mivelo.test');
    await app.isHome();
    await app.open('/account/settings');
    await app.page.getByText('Profile', { exact: true }).click();
    const name = app.page.getByLabel('First Name');
    await name.fill('Giuliana');
    await app.page.getByText('Application', { exact: true }).click();
    await app.page.route('**/DropdownModal*', (route) => route.abort());
    await app.press(/Application language/);
    await app.sees(/connection error/);
    await app.page.unroute('**/DropdownModal*');
    // The failed code is requested again after a second.
    await app.page.waitForTimeout(1000);
    await app.press(/Application language/);
    await app.page.getByRole('option', { name: 'Italiano' }).waitFor();
    expect(await name.inputValue()).toBe('Giuliana');
  });
});

describe('On a phone', () => {
  const visit = useVisit();

  it('skips the PIN offer on back navigation, and closes the app from the home', async () => {
    const app = visit.current;
    const phone = new Phone(app);
    await phone.switchOn();
    await app.isAt('/login');
    await app.submitLogIn('visitor@mivelo.test');
    await app.sees('Set a more secure login method');
    await phone.pressBack();
    await app.isAt(app.home);
    await app.page.locator('main:visible').first().waitFor();
    await app.waitForHistory();
    // Closing the app shows the sandbox's start page.
    await phone.pressBack();
    await app.isAt('/_sandbox');
  });
});
