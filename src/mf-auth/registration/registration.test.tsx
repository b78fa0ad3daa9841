import '../../../sandbox/testing/phone';
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, expect, it, vi } from 'vitest';
import { biometricLogin } from '@/device/biometricLogin';
import { JsonStorage } from '@/device/jsonStorage';
import { registeredFlag } from '@/device/registeredFlag';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { openAt } from '../testing/openAt';

const sandbox = useSandbox();
const REGISTER = '/mv-ums/ums/device/registerDevice';
const user = userEvent.setup();

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
});

/** A dialog's button comes after those of the page below. */
const press = async (name: string) =>
  user.click((await screen.findAllByRole('button', { name })).at(-1) as HTMLElement);
const lastCode = () => sandbox.outbox()[0]?.code ?? 'none';

/** Types into the one field of the step, or on its keypad. */
async function enter(title: string, text: string) {
  await screen.findByText(title);
  await user.keyboard(text);
}

it('registers a phone, from its number to the home', async () => {
  await sandbox.signIn('visitor@mivelo.test');
  const host = await openAt('/pin-auth');
  await press('Continue');
  await enter('Phone number', '0347999');
  await press('Send Code');
  await screen.findByText('Security code');
  // The phone's back gesture: the number was wrong.
  window.history.back();
  await enter('Phone number', '03471234567');
  // The code comes all the same.
  sandbox.fault({ path: '/mv-ums/ums/sendCellphoneVerificationCode', lose: true });
  await press('Send Code');
  await screen.findByText(/may be on its way/);

  await enter(
    'Security code',
    lastCode().replace(/^./, (digit) => (digit === '1' ? '2' : '1')),
  );
  await press('Continue');
  await screen.findByText('Oops something went wrong, please try later: "The code is wrong"');
  await user.clear(screen.getByRole('textbox'));
  await user.keyboard(lastCode());
  // The number is the user's although the answer gets lost.
  sandbox.fault({ path: '/mv-ums/ums/checkCellphoneVerificationCode', lose: true });
  await press('Continue');
  await screen.findByText('Your phone number has been successfully verified!');
  await press('Continue');

  await enter('Choose a 4-digit PIN code', '1234');
  await enter('Repeat the 4-digit PIN code', '1243');
  await screen.findByText('The PIN you entered does not seem equal to the previous one');
  await enter('Choose a 4-digit PIN code', '5678');
  // The keys are at rest while the phone is being registered.
  sandbox.fault({ path: REGISTER, delay: 50 });
  await enter('Repeat the 4-digit PIN code', '5678{Backspace}9');

  await screen.findByText('Security code');
  expect(screen.queryByText(/does not seems equals/)).toBeNull();
  await user.keyboard(lastCode().toLowerCase());
  expect(await registeredFlag.read()).toBe(false);
  await press('Verify');
  await press('Continue to your space');
  await waitFor(() => expect(host.navigateToUrl).toHaveBeenCalledWith('/', { replace: true }));

  expect(await registeredFlag.read()).toBe(true);
  expect(sandbox.requests(REGISTER)).toMatchObject([
    { body: { uuid: 'sandbox-phone', platform: 'MOBILE', name: 'Sandbox phone', loginCode: '5678' } },
  ]);
  expect(sandbox.state.accounts.find(({ cellphone }) => cellphone === '+393471234567')).toBeDefined();
  expect(JSON.stringify([localStorage, sessionStorage, window.history.state])).not.toContain('5678');
});

it.each([
  [
    'an empty entry when the service fails',
    { status: 503, times: 2, body: { message: 'We are closed' } },
    'Oops something went wrong, please try later: "We are closed"',
  ],
  [
    'an empty entry when the phone is known',
    { body: { result: 'ALREADY_REGISTERED' } },
    'Your device is already registered.',
  ],
])('keeps the chosen PIN with %s', async (_case, fault, message) => {
  await sandbox.signIn('owner@mivelo.test');
  await openAt('/pin-auth');
  await press('Continue');
  await enter('Choose a 4-digit PIN code', '1234');
  sandbox.fault({ path: REGISTER, ...fault });
  await enter('Repeat the 4-digit PIN code', '1234');
  await screen.findByText(message);
  await user.keyboard('1234');
  await screen.findByText('Security code');
});

it('registers the PIN that was chosen last, however late the answer to the one before', async () => {
  await sandbox.signIn('owner@mivelo.test');
  await openAt('/pin-auth');
  await press('Continue');
  await enter('Choose a 4-digit PIN code', '1111');
  sandbox.fault({ path: REGISTER, delay: 300 });
  await enter('Repeat the 4-digit PIN code', '1111');
  window.history.back();
  await enter('Choose a 4-digit PIN code', '2222');
  await enter('Repeat the 4-digit PIN code', '2222');
  await screen.findByText('Security code');
  expect(sandbox.requests(REGISTER).map(({ body }) => Object(body).loginCode)).toEqual(['1111', '2222']);
});

it('counts as registered when only the answer got lost, also in the list of devices', async () => {
  await sandbox.signIn('owner@mivelo.test');
  const list = await openAt('/account/devices');
  await screen.findByText('Current - Not registered');
  await list.close();

  await openAt('/pin-auth');
  await press('Continue');
  await enter('Choose a 4-digit PIN code', '1234');
  sandbox.fault({ path: REGISTER, lose: true });
  await enter('Repeat the 4-digit PIN code', '1234');
  await screen.findByText('Security code');
  await user.keyboard(lastCode());
  await JsonStorage.set('lastUserInfo', { id: 200101 });
  await biometricLogin.store({ userId: '200101', pin: '4826' });
  sandbox.fault({ path: '/mv-ums/ums/device/verifyDevice', lose: true });
  await press('Verify');
  await press('Continue to your space');
  expect(await registeredFlag.read()).toBe(true);
  // The finger stands for no earlier PIN.
  expect(await biometricLogin.readPin('200101')).toBeUndefined();

  await openAt('/account/devices');
  await screen.findByText('Current device');
});

it('asks for the e-mail address first where it is not confirmed', async () => {
  await sandbox.signIn('halfway@mivelo.test');
  await openAt('/pin-auth');
  await press('Continue');
  await enter('Phone number', '3471234567');
  await press('Send Code');
  await screen.findByRole('heading', { name: 'Email not verified' });
  await press('Resend email');
  await press('Resend email');
  await waitFor(() => expect(sandbox.outbox()).toMatchObject([{ kind: 'mail' }, { kind: 'mail' }]));
  for (const account of sandbox.state.accounts) account.emailVerified = true;
  await press('Try again');
  await screen.findByText('Security code');
});

it('goes on to the PIN with a number that the user has confirmed in another tab', async () => {
  await sandbox.signIn('visitor@mivelo.test');
  await openAt('/pin-auth');
  await press('Continue');
  await enter('Phone number', '3471234567');
  const account = sandbox.state.accounts.find(({ email }) => email === 'visitor@mivelo.test');
  Object.assign(account ?? {}, { cellphone: '+393471234567' });
  await press('Send Code');
  await screen.findByText('Choose a 4-digit PIN code');
});

it('is over at once for a phone that is registered', async () => {
  await sandbox.signIn('owner@mivelo.test');
  await registeredFlag.store(true);
  await JsonStorage.set('lastUserInfo', { id: 200101 });
  await openAt('/pin-auth');
  await waitFor(() => expect(window.location.pathname).toBe('/pin-login'));
});
