import { describe, expect, it } from 'vitest';
import { engine } from './engine';
import { fillInSavedAddress } from './fillInSavedAddress';
import { Phone } from './screens/Phone';
import { enterPin, PhoneRegistration } from './screens/PhoneRegistration';
import { watchSecrets } from './secrets';
import { useVisit } from './visit';

const AUTHORIZE_PATH = '/mv-ums/ums/device/authorize';
const PIN = '4826';

describe('The PIN on a phone', () => {
  const visit = useVisit();

  it('is set after the log-in, and then opens the app, as does the fingerprint', async () => {
    const { current: app } = visit;
    const findSecrets = watchSecrets(app);
    const phone = new Phone(app);
    const registration = new PhoneRegistration(app);
    await phone.switchOn();
    await app.isAt('/login');
    await app.submitLogIn('visitor@mivelo.test');

    await registration.begin();
    await registration.giveNumber('3479999999');
    await app.sees('Security code');
    await phone.pressBack();
    await registration.giveNumber('3471234567');
    await registration.enterCode('0000', 'Continue');
    await app.sees(/"The code is wrong"/);
    await registration.enterCode(await phone.readSmsCode(), 'Continue');
    await registration.confirm('Your phone number has been successfully verified!');
    await registration.choosePin(PIN);
    await registration.repeatPin('4827');
    await app.sees(/does not seem equal/);
    await phone.loseNetworkBriefly();
    await registration.choosePin(PIN);
    await registration.repeatPin(PIN);
    await app.page.getByRole('heading', { name: 'Security code' }).waitFor();
    const code = await phone.readSmsCode();
    await registration.enterCode(code, 'Verify');
    await registration.confirm('Your device was registered successfully');
    await app.isHome();
    await app.goTo('/account/devices');
    await app.sees('Current device');

    await app.press(/^Menu$/);
    await app.press('Logout');
    await app.isAt('/pin-login');
    await app.open('/pin_login');
    await app.isAt('/pin-login');
    await app.sees('Hello, Vera Bassi');
    await enterPin(app, '1111');
    await app.sees(/"The PIN is wrong"/);
    await phone.setFingerprint('nobody');
    await enterPin(app, PIN);
    await app.press('Yes, I allow');
    await app.sees('Biometric authentication failed!');
    await phone.setFingerprint('owner');
    await app.press('Yes, I allow');
    await app.isHome();

    await app.open('/logout');
    await app.isAt('/pin-login');
    await phone.setFingerprint('stranger');
    await app.press('Fingerprint');
    await app.sees('Biometric authentication failed!');
    expect(await app.requests(AUTHORIZE_PATH)).toHaveLength(2);
    await phone.setFingerprint('owner');
    await app.open('/');
    await app.isHome();
    expect(await findSecrets(PIN, code, 'Mivelo2026', 'eyJ')).toEqual([]);
  });

  it.runIf(engine === 'chromium')(
    'sends the code to a foreign number that the browser has filled in',
    async () => {
      const { current: app } = visit;
      await new Phone(app).switchOn();
      await app.isAt('/login');
      await app.submitLogIn('visitor@mivelo.test');
      await new PhoneRegistration(app).begin();
      const field = app.page.getByRole('textbox', { name: 'Phone number' });
      await fillInSavedAddress(field, { PHONE_HOME_WHOLE_NUMBER: '+34 612 34 56 78' });
      await app.press('Send Code');
      await app.sees('Security code');
      const [request] = await app.requests('/mv-ums/ums/sendCellphoneVerificationCode');
      expect(request?.body).toMatchObject({ cellphone: '+34612345678' });
    },
  );

  it('can be set in a closed market, and stops working when the user deletes the device', async () => {
    const { current: app } = visit;
    const phone = new Phone(app);
    const registration = new PhoneRegistration(app);
    await phone.switchOn();
    await app.isAt('/login');
    await app.submitLogIn('closed@mivelo.test');
    await registration.begin();
    await registration.giveNumber('3471234567');
    await registration.enterCode(await phone.readSmsCode(), 'Continue');
    await registration.confirm('Your phone number has been successfully verified!');
    await registration.choosePin(PIN);
    await registration.repeatPin(PIN);
    await app.page.getByRole('heading', { name: 'Security code' }).waitFor();
    await registration.enterCode(await phone.readSmsCode(), 'Verify');
    await registration.confirm('Your device was registered successfully');
    await app.isAt('/account/wallet');

    const browser = await app.newProfile();
    await browser.logIn('closed@mivelo.test');
    await browser.isAt('/account/wallet');
    await browser.open('/account/devices');
    const notice = browser.page.getByRole('dialog', { name: /no longer be available/ });
    await notice.getByRole('button', { name: 'Close' }).click();
    await browser.press(/^Settings of/);
    await browser.press('Delete');
    await browser.sees('No device registered');

    await app.goTo('/payment-history');
    await app.sees('Your session has expired. Please log in again.');
    await app.isAt('/pin-login');
    await enterPin(app, PIN);
    await app.sees('This device is no longer registered');
    await app.press('Login');
    await app.isAt('/login');
  });
});

describe('The log-in with Facebook on a phone', () => {
  const visit = useVisit();

  it('can be completed if the captcha requires a confirmation', async () => {
    const { current: app } = visit;
    await app.setRemoteSetting('frontEnd.public.login.recaptcha.enabled', '1');
    await new Phone(app).switchOn();
    await app.isAt('/login');
    await app.page.getByLabel('Captcha', { exact: true }).selectOption('ask');
    await app.press('Facebook');
    await app.press(/Marco Ferri/);
    // The captcha appears twice: for the Facebook profile, and for the session.
    await app.press('I am a person');
    await app.press('I am a person');
    await expect.poll(() => app.requests('/mv-ums/ums/user/v2/authorize')).toMatchObject([{ status: 200 }]);
  });
});

describe('A deep link from another app', () => {
  const visit = useVisit();

  it('opens its page even if a dialog is open or closing, and leaves no dialog in the history', async () => {
    const { current: app } = visit;
    const phone = new Phone(app);
    await app.openCase('chat');
    await app.isAt('/post/400108/chat');
    await phone.switchOn();
    await app.isHome();
    await phone.openLinks('/post/400108');
    await app.press(/^More$/);
    await app.page.getByRole('dialog').waitFor();
    await phone.openLinks('/feed/notifications', '/account/wallet');
    await app.page.getByRole('heading', { name: 'Wallet', level: 1 }).waitFor();
    await app.isAt('/account/wallet');

    await app.press(/^Menu$/);
    await app.page.getByRole('dialog').waitFor();
    await phone.openLinkDuringBack('/post/400108');
    await app.page.keyboard.press('Escape');
    await app.sees('Netflix di casa Rinaldi');
    await app.isAt('/post/400108');
    await app.page.getByRole('dialog').waitFor({ state: 'detached' });
    for (const path of ['/account/wallet', '/feed/notifications', '/post/400108']) {
      await app.page.goBack();
      await app.isAt(path);
    }
  });
});
