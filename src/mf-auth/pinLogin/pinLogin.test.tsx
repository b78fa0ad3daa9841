import '../../../sandbox/testing/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { biometricLogin } from '@/device/biometricLogin';
import { JsonStorage } from '@/device/jsonStorage';
import { registeredFlag } from '@/device/registeredFlag';
import { session } from '@/services/session';
import { hashPassword } from '../../../sandbox/passwords';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { openAt } from '../testing/openAt';

const sandbox = useSandbox();
const AUTHORIZE = '/mv-ums/ums/device/authorize';
const PIN = '1234';

/** The phone is registered, and its user is signed out. */
beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  sandboxPhone.change({ touchedBy: 'nobody', biometryType: 0 });
  const [account] = sandbox.state.accounts;
  const [device] = sandbox.state.devices;
  if (!account || !device) throw new Error('The sandbox has no registered device');
  device.uuid = 'sandbox-phone';
  await JsonStorage.set('lastUserInfo', { id: account.id, name: 'Olivia', surname: 'Rinaldi' });
});

const user = userEvent.setup();
const type = (digits: string) => user.keyboard(digits);
const requests = () => sandbox.requests(AUTHORIZE);

describe('PIN login', () => {
  it('signs in once despite further key presses', async () => {
    const host = await openAt('/pin-login');
    await screen.findByText('Hello, Olivia Rinaldi');
    sandbox.fault({ path: AUTHORIZE, delay: 50 });
    for (const digit of PIN) await user.click(screen.getByRole('button', { name: digit }));
    await type('{Backspace}4');
    await waitFor(() => expect(host.onAuthSuccess).toHaveBeenCalledWith({ token: expect.any(String) }));
    await type('{Backspace}4');
    expect(host.onAuthSuccess).toHaveBeenCalledOnce();
    expect(requests()).toMatchObject([
      { body: { code: PIN, uuid: 'sandbox-phone', userId: '200101', lastLoginVersion: '2.812' } },
    ]);
    expect(requests()[0]?.headers).not.toHaveProperty('authorization');
  });

  it.each([
    [{}, 'Oops something went wrong, please try later: "The PIN is wrong"'],
    [
      { status: 400, body: { message: 'invalid_code' } },
      'Oops something went wrong, please try later: "The code is wrong"',
    ],
    [{ status: 400, body: { message: 'UD05' } }, 'Oops something went wrong, please try later'],
    [{ drop: true }, 'Oops something went wrong, please try later'],
  ])('accepts a new PIN after a failure (%j)', async (fault, message) => {
    const host = await openAt('/pin-login');
    await screen.findByText('Hello, Olivia Rinaldi');
    if (Object.keys(fault).length) sandbox.fault({ path: AUTHORIZE, ...fault });
    await type('9999');
    await screen.findByText(message);
    await type(PIN);
    await waitFor(() => expect(host.onAuthSuccess).toHaveBeenCalledOnce());
  });

  it('shows that the device was removed, then leads to the password login', async () => {
    sandbox.state.devices = [];
    await registeredFlag.store(true);
    const host = await openAt('/pin-login');
    await screen.findByText('Hello, Olivia Rinaldi');
    await type(PIN);
    await screen.findByText('This device is no longer registered');
    expect(await registeredFlag.read()).toBe(false);
    await user.click(screen.getByRole('button', { name: 'Login' }));
    expect(host.navigateToUrl).toHaveBeenCalledWith('/login');
  });

  it('ignores scrolling touches and keeps the order of overlapping ones', async () => {
    await openAt('/pin-login');
    await screen.findByText('Hello, Olivia Rinaldi');
    const one = screen.getByRole('button', { name: '1' });
    const two = screen.getByRole('button', { name: '2' });
    fireEvent.pointerDown(one, { button: 0, pointerId: 1 });
    fireEvent.pointerCancel(one, { pointerId: 1 });
    screen.getByText('0 of 4 digits entered');
    fireEvent.pointerDown(one, { button: 0, pointerId: 2 });
    fireEvent.pointerDown(two, { button: 0, pointerId: 3 });
    fireEvent.pointerUp(two, { pointerId: 3 });
    fireEvent.pointerUp(one, { pointerId: 2 });
    screen.getByText('2 of 4 digits entered');
    await type('34');
    await waitFor(() => expect(requests()).toMatchObject([{ body: { code: PIN } }]));
  });

  it('redirects to the email login if there is no last user', async () => {
    await JsonStorage.remove('lastUserInfo');
    await openAt('/pin-login');
    await waitFor(() => expect(window.location.pathname).toBe('/login'));
    expect(sandbox.requests()).toEqual([]);
  });

  it('forgets the last user when another account is used', async () => {
    await JsonStorage.set('isDeviceRegistered', 'true');
    const host = await openAt('/pin-login');
    await user.click(await screen.findByRole('button', { name: 'Login' }));
    expect(host.navigateToUrl).toHaveBeenCalledWith('/login');
    expect(JSON.stringify(localStorage)).not.toMatch(/Olivia|isDeviceRegistered/);
  });
});

describe('biometric login', () => {
  beforeEach(() => sandboxPhone.change({ biometryType: 3 }));

  async function allowBiometricLogin() {
    const host = await openAt('/pin-login');
    await screen.findByText('Hello, Olivia Rinaldi');
    await type(PIN);
    const yes = await screen.findByRole('button', { name: 'Yes, I allow' });
    await user.click(yes);
    await screen.findByText('Biometric authentication failed!');
    expect(host.onAuthSuccess).not.toHaveBeenCalled();
    sandboxPhone.change({ touchedBy: 'owner' });
    await user.click(yes);
    await waitFor(() => expect(host.onAuthSuccess).toHaveBeenCalledOnce());
    await host.close();
  }

  it('is offered after the PIN login, then starts automatically', async () => {
    await allowBiometricLogin();
    expect(JSON.stringify([localStorage, sessionStorage, window.history.state])).not.toContain(PIN);
    const host = await openAt('/pin-login');
    await waitFor(() => expect(host.onAuthSuccess).toHaveBeenCalledOnce());
    expect(requests()).toHaveLength(2);
  });

  it.each(['stranger', 'nobody'])(
    'falls back to the keypad if the sensor is touched by %s',
    async (touchedBy) => {
      await allowBiometricLogin();
      sandboxPhone.change({ touchedBy });
      const host = await openAt('/pin-login');
      await screen.findByText('Biometric authentication failed!');
      expect(requests()).toHaveLength(1);
      await type(PIN);
      await waitFor(() => expect(host.onAuthSuccess).toHaveBeenCalledOnce());
    },
  );

  it('is disabled for other users', async () => {
    await allowBiometricLogin();
    await JsonStorage.set('lastUserInfo', { id: 200102, name: 'Marco', surname: 'Ferri' });
    await openAt('/pin-login');
    await screen.findByText('Hello, Marco Ferri');
    await type('1');
    expect(screen.queryByRole('button', { name: 'Fingerprint' })).toBeNull();
    expect(requests()).toHaveLength(1);
    expect(session.token).toBe('');
  });

  it('keeps the stored PIN while the service is down, and deletes it when it is refused', async () => {
    await allowBiometricLogin();
    for (const device of sandbox.state.devices) device.pinHash = hashPassword('1357');
    sandbox.fault({ path: AUTHORIZE, status: 503 });
    const host = await openAt('/pin-login');
    await screen.findByText('Oops something went wrong, please try later');
    await user.click(screen.getByRole('button', { name: 'Fingerprint' }));
    await screen.findByText(/The PIN is wrong/);
    expect(screen.queryByRole('button', { name: 'Fingerprint' })).toBeNull();
    await type('1357');
    await user.click(await screen.findByRole('button', { name: 'Yes, I allow' }));
    await waitFor(() => expect(host.onAuthSuccess).toHaveBeenCalledOnce());
    expect(await biometricLogin.readPin('200101')).toBe('1357');
  });

  it('waits for a click after the user has signed out', async () => {
    await allowBiometricLogin();
    session.hasSignedOut = true;
    const host = await openAt('/pin-login');
    const key = await screen.findByRole('button', { name: 'Fingerprint' });
    expect(requests()).toHaveLength(1);
    await user.click(key);
    await waitFor(() => expect(host.onAuthSuccess).toHaveBeenCalledOnce());
    session.hasSignedOut = false;
  });
});
