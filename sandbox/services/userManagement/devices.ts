import { Hono } from 'hono';
import { forgetAttempts, limitAttempts } from '../../attempts.ts';
import { type Env, emptyResponse, fieldsOf, ipAddressOf } from '../../http.ts';
import { sendCode, verifyCode } from '../../outbox.ts';
import { hashPassword, isCorrectPassword } from '../../passwords.ts';
import { refuse } from '../../refuse.ts';
import type { Device } from '../../seeds/access.ts';
import type { Account } from '../../seeds/accounts.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { endSessions } from '../../world/endSessions.ts';
import { completeLogIn } from './completeLogIn.ts';

type Registration = Pick<Device, 'uuid' | 'platform' | 'platformVersion' | 'model' | 'name'> & {
  loginCode: string;
};

const findDevice = (accountId: number, uuid: string | undefined) =>
  state.devices.find((one) => one.accountId === accountId && one.uuid === uuid);

const ownDevice = (account: Account, id: unknown) =>
  state.devices.find((one) => one.accountId === account.id && one.id === Number(id)) ??
  refuse(404, 'DEVICE_NOT_FOUND');

const pinAttemptsKey = ({ accountId, uuid }: Device) => `pin ${accountId} ${uuid}`;

function sendDeviceCode(account: Account, uuid: string): void {
  if (!account.cellphone) refuse(400, 'CELLPHONE_NOT_SET');
  sendCode(`device ${account.id} ${uuid}`, account.cellphone);
}

/** Phones with a PIN log-in. Several accounts can use the same phone. */
export const devices = new Hono<Env>()
  /** Links the session with the device. The app calls this after each log-in. */
  .get('/device/isDeviceRegistered', signedIn, (c) => {
    const device = findDevice(c.var.account.id, c.req.query('uuid'));
    device?.sessions.add(c.var.session.id);
    return c.json(device?.status === 'REGISTERED');
  })

  .post('/device/registerDevice', signedIn, (c) => {
    const { account } = c.var;
    const input = fieldsOf<Registration>(c.var.body);
    const { uuid, loginCode = '' } = input;
    if (!uuid || !/^\d{4}$/.test(loginCode)) refuse(400, 'INVALID_DEVICE');
    const existing = findDevice(account.id, uuid);
    if (existing?.status === 'REGISTERED') return c.json('ALREADY_REGISTERED');

    // An unverified registration is replaced, along with its PIN.
    sendDeviceCode(account, uuid);
    state.devices = state.devices.filter((one) => one !== existing);
    state.devices.push({
      id: Math.max(300, ...state.devices.map(({ id }) => id)) + 1,
      accountId: account.id,
      uuid,
      name: input.name ?? '',
      model: input.model ?? '',
      platform: input.platform ?? 'MOBILE',
      platformVersion: input.platformVersion ?? '',
      pinHash: hashPassword(loginCode),
      status: 'PENDING_VERIFICATION',
      ip: ipAddressOf(c.env),
      lastLogin: null,
      sessions: new Set([c.var.session.id]),
    });
    return c.json('SUCCESS');
  })

  .post('/device/verifyDevice', signedIn, (c) => {
    const { code, uuid } = fieldsOf<{ code: string; uuid: string }>(c.var.body);
    const device = findDevice(c.var.account.id, uuid) ?? refuse(404, 'DEVICE_NOT_FOUND');
    verifyCode(`device ${c.var.account.id} ${uuid}`, code);
    device.status = 'REGISTERED';
    // Failed attempts with an earlier PIN don't count.
    forgetAttempts(pinAttemptsKey(device));
    device.lastLogin = Date.now();
    return emptyResponse(c);
  })

  .post('/device/resendVerificationCode/:uuid', signedIn, (c) => {
    const device = findDevice(c.var.account.id, c.req.param('uuid'));
    if (device?.status !== 'PENDING_VERIFICATION') refuse(404, 'DEVICE_NOT_FOUND');
    sendDeviceCode(c.var.account, device.uuid);
    return emptyResponse(c);
  })

  /** PIN log-in. Attempts are limited, because four digits are quickly guessed. */
  .post('/device/authorize', (c) => {
    const {
      code = '',
      uuid = '',
      userId,
    } = fieldsOf<{ code: string; uuid: string; userId: string }>(c.var.body);
    const account = state.accounts.find((one) => one.id === Number(userId));
    const device = account && findDevice(account.id, uuid);
    if (device?.status !== 'REGISTERED') refuse(404, 'DEVICE_NOT_FOUND');
    limitAttempts(pinAttemptsKey(device), {
      allowed: 5,
      minutes: 15,
      message: 'Too many tries: wait 15 minutes',
    });
    if (!isCorrectPassword(code, device.pinHash)) refuse(400, 'The PIN is wrong');
    forgetAttempts(pinAttemptsKey(device));
    device.lastLogin = Date.now();
    device.ip = ipAddressOf(c.env);
    return completeLogIn(c, account as Account, device);
  })

  .get('/device/getRegisteredDevices', signedIn, (c) => {
    const ownDevices = state.devices.filter((one) => one.accountId === c.var.account.id);
    return c.json(
      ownDevices.map(({ id, name, model, platform, lastLogin, ip, status, uuid }) => {
        const isCurrent = uuid === c.req.query('loggedUuid');
        return { id, name, model, platform, lastLogin, ip, status, isCurrent };
      }),
    );
  })

  .post('/device/updateDevice', signedIn, (c) => {
    const { deviceId, name } = fieldsOf<{ deviceId: number; name: string }>(c.var.body);
    const device = ownDevice(c.var.account, deviceId);
    if (!name?.trim()) refuse(400, 'INVALID_NAME');
    device.name = name.trim();
    return emptyResponse(c);
  })

  .delete('/device/deleteUserDevice/:id', signedIn, (c) => {
    const device = ownDevice(c.var.account, c.req.param('id'));
    state.devices = state.devices.filter((one) => one !== device);
    for (const id of device.sessions) {
      if (id !== c.var.session.id) endSessions(device.accountId, id);
    }
    return emptyResponse(c);
  })

  .get('/loginActivityTracking/getLoginActivities', signedIn, (c) => {
    const activities = state.loginActivities.filter((one) => one.accountId === c.var.account.id);
    const newest = activities.sort((a, b) => b.lastLogin - a.lastLogin).slice(0, 5);
    return c.json(newest.map(({ accountId, ...activity }) => activity));
  });
