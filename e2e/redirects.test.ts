import { describe, expect, it } from 'vitest';
import { Invitation } from './screens/Invitation';
import { Phone } from './screens/Phone';
import { PhoneRegistration } from './screens/PhoneRegistration';
import { SignUp } from './screens/SignUp';
import { Welcome } from './screens/Welcome';
import { useVisit, Visit } from './visit';

const VISITOR = 'visitor@mivelo.test';

async function expireSessionAndLogIn(app: Visit, email: string): Promise<void> {
  await app.addFault({ path: '/mv-ums/ums/getUserInfo', status: 401 });
  await app.reload();
  await app.isAt('/login');
  await app.submitLogIn(email);
}

describe('An invitation link opened on a phone counts for a user', () => {
  const visit = useVisit();

  const seesPinOffer = (app: Visit) => app.sees('Set a more secure login method');
  const declinePin = async (app: Visit) => {
    await seesPinOffer(app);
    await app.press('Close');
  };

  /** Simulates a phone that ends the app to free memory. */
  const restartApp = async ({ page, address }: Visit): Promise<Visit> => {
    const app = new Visit(await page.context().newPage(), address);
    await page.close();
    await app.open('/');
    return app;
  };

  /**
   * Requests the verification e-mail that has to be confirmed before setting a PIN. Returns the path of its
   * link.
   */
  const requestVerificationPath = async (app: Visit): Promise<string> => {
    const registration = new PhoneRegistration(app);
    await app.submitLogIn('unconfirmed@mivelo.test');
    await registration.begin();
    await registration.giveNumber('3471234567');
    await app.press('Resend email');
    const link = async () => (await app.outbox())[0]?.link;
    await expect.poll(link).toBeTruthy();
    const { pathname, search } = new URL((await link()) ?? '');
    return pathname + search;
  };

  it.each<[string, (app: Visit) => Promise<unknown>]>([
    [
      'who declines the PIN, and whose session expires',
      async (app) => {
        await app.submitLogIn(VISITOR);
        await seesPinOffer(app);
        await expireSessionAndLogIn(app, VISITOR);
        await declinePin(app);
      },
    ],
    [
      'who sets a PIN',
      async (app) => {
        const phone = new Phone(app);
        const registration = new PhoneRegistration(app);
        await app.submitLogIn(VISITOR);
        await registration.begin();
        await registration.giveNumber('3471234567');
        await registration.enterCode(await phone.readSmsCode(), 'Continue');
        await registration.confirm('Your phone number has been successfully verified!');
        await registration.choosePin('4826');
        await registration.repeatPin('4826');
        await app.page.getByRole('heading', { name: 'Security code' }).waitFor();
        await registration.enterCode(await phone.readSmsCode(), 'Verify');
        await registration.confirm('Your device was registered successfully');
      },
    ],
    [
      'whose phone ends the app before and after the log-in',
      async (initialApp) => {
        const app = await restartApp(initialApp);
        await app.isAt('/login');
        await app.submitLogIn(VISITOR);
        await seesPinOffer(app);
        return restartApp(app);
      },
    ],
    [
      'who verifies the e-mail address on the phone before setting a PIN',
      async (app) => {
        await new Phone(app).openLinks(await requestVerificationPath(app));
        await app.sees('Email verified successfully.');
        await declinePin(app);
      },
    ],
    [
      'who verifies the e-mail address on another device before setting a PIN',
      async (app) => {
        const path = await requestVerificationPath(app);
        const otherDevice = await app.newProfile();
        await otherDevice.open(path);
        await otherDevice.sees('Email verified successfully.');
        await app.press('Try again');
        await app.sees('Security code');
        await app.press('Close');
      },
    ],
    [
      'who signs up with Facebook',
      async (app) => {
        const signUp = new SignUp(app);
        await app.press('Facebook');
        await app.press(/Fabio/);
        await signUp.selectCountry('Italy');
        await signUp.acceptTerms();
        await signUp.createAccount();
      },
    ],
  ])('%s', async (_who, completeLogIn) => {
    const { current: app } = visit;
    const invitation = new Invitation(app);
    const phone = new Phone(app);
    await phone.switchOn();
    await app.isAt('/login');
    await phone.openLinks(await invitation.link());
    await app.press('Sign up and join the group');
    await app.press('Login');
    const restartedApp = await completeLogIn(app);
    const currentApp = restartedApp instanceof Visit ? restartedApp : app;
    await invitation.isRedeemed(currentApp);
    await new Phone(currentApp).pressBack();
    await currentApp.isHome();
  });
});

describe('In a browser', () => {
  const visit = useVisit();

  it('keeps an invitation through an e-mail verification, an expired session and the rest of the sign-up', async () => {
    const { current: app } = visit;
    const email = 'halfway@mivelo.test';
    const invitation = new Invitation(app);
    await app.open(await invitation.link());
    await app.press('Sign up and join the group');
    await app.press('Login');
    await app.submitLogIn(email);
    await app.isAt('/complete-sign-up');
    await app.follow(await app.requestVerificationLink(email));
    await app.sees('Email verified successfully.');
    await app.isAt('/complete-sign-up');
    await expireSessionAndLogIn(app, email);
    await app.isAt('/complete-sign-up');
    await app.page.getByLabel('Country').selectOption({ label: 'Spain' });
    await app.press('Continue');
    await invitation.isRedeemed();
  });

  it('redirects back navigation after a log-out to the log-in, and forgets those pages on the next log-in', async () => {
    const { current: app } = visit;
    await app.logIn('owner@mivelo.test');
    await app.isHome();
    await app.open('/faqs');
    await app.open('/account/devices');
    await app.goTo('/account/login-activity');
    await app.sees('Windows Desktop');
    await app.press(/^Menu$/);
    await app.press('Logout');
    await app.isAt('/login');
    // The pages opened before the last page load are still in the history.
    await app.page.goBack();
    await app.isAt(/login$/);
    await app.page.goBack();
    await app.submitLogIn('owner@mivelo.test');
    await app.isHome();
  });

  it('shows the welcome first to a new user who logs in to open a group', async () => {
    const { current: app } = visit;
    await app.open('/public');
    await app.press('Sign In');
    await app.open('/login?redirect=/post/400207');
    await app.submitLogIn('newcomer@mivelo.test');
    await app.isAt('/welcome_v2');
    await app.press('Skip');
    await new Welcome(app).skipFriends();
    await app.isAt('/post/400207');
  });
});
