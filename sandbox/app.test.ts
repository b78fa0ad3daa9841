import { beforeEach, describe, expect, it } from 'vitest';
import { createSandbox } from './app.ts';
import type { Case } from './control/cases.ts';
import { resetState, state } from './state.ts';
import { issueToken } from './tokens.ts';

const app = createSandbox();
const USER_INFO_PATH = '/mv-ums/ums/getUserInfo';

beforeEach(resetState);

const send = async (path: string, init: RequestInit = {}) => {
  const response = await app.request(path, init);
  return { status: response.status, body: JSON.parse((await response.text()) || 'null') };
};
const post = (path: string, body: unknown, headers = {}) =>
  send(path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });

describe('sandbox control API', () => {
  it('resets to the initial records', async () => {
    await post('/mv-ums/ums/sendPasswordResetEmail', 'owner@mivelo.test');
    const count = state.accounts.length;
    state.accounts.pop();
    expect((await send('/_sandbox/api/outbox')).body).toHaveLength(1);
    await post('/_sandbox/api/reset', {});
    expect((await send('/_sandbox/api/outbox')).body).toEqual([]);
    expect(state.accounts).toHaveLength(count);
  });

  it('changes remote settings', async () => {
    const name = 'frontEnd.public.login.recaptcha.enabled';
    expect((await post('/_sandbox/api/settings', { name, value: '1' })).status).toBe(200);
    expect((await send('/mv-ums/ums/getPublicConfigurations')).body[name]).toBe('1');
  });

  it('simulates failures by path and method, as often as requested', async () => {
    const fault = { path: USER_INFO_PATH, method: 'get', status: 503, body: { message: 'busy' }, times: 2 };
    expect((await post('/_sandbox/api/faults', fault)).status).toBe(200);
    expect((await post(USER_INFO_PATH, {})).status).toBe(404);
    expect(await send(USER_INFO_PATH)).toEqual({ status: 503, body: { message: 'busy' } });
    expect((await send(USER_INFO_PATH)).status).toBe(503);
    expect((await send(USER_INFO_PATH)).status).toBe(401);

    await post('/_sandbox/api/faults', { path: USER_INFO_PATH, status: 500 });
    await send('/_sandbox/api/faults', { method: 'DELETE' });
    expect((await send(USER_INFO_PATH)).status).toBe(401);
  });

  it.each([{ status: 500 }, { path: USER_INFO_PATH }, { path: USER_INFO_PATH, status: 42 }])(
    'rejects the invalid fault %j',
    async (fault) => {
      expect((await post('/_sandbox/api/faults', fault)).status).toBe(400);
      expect(state.faults).toEqual([]);
    },
  );

  it('masks secrets in the request log', async () => {
    const token = issueToken(200101);
    const headers = { Authorization: `Bearer ${token}`, 'Captcha-Token': 'captcha-secret' };
    const secrets = { password: 'pass-secret', credentials: { token: 'social-secret' }, code: 'AB12' };
    await post('/mv-ums/ums/auth?tokenReferrer=link-secret', { ...secrets, email: 'x@y.test' }, headers);
    await post('/mv-ums/ums/device/registerDevice', { loginCode: '4711' }, headers);
    await send('/mv-financial/financial/v2/validateSaveBankAccount', { method: 'POST', body: 'Q7K2P' });

    const requestLog = JSON.stringify((await send('/_sandbox/api/requests')).body);
    for (const secret of [token, 'secret', 'AB12', '4711', 'Q7K2P']) expect(requestLog).not.toContain(secret);
    expect((await send('/_sandbox/api/requests?path=/mv-ums/ums/auth')).body).toMatchObject([
      { method: 'POST', status: 400, body: { email: 'x@y.test' } },
    ]);
  });

  it('has an account and a working page for each case, and no duplicate names', async () => {
    const cases: Case[] = (await send('/_sandbox/api/cases')).body;
    expect(new Set(cases.map(({ name }) => name)).size).toBe(cases.length);
    for (const { name, email, path } of cases) {
      if (!email) continue;
      const account = state.accounts.find((one) => one.email === email);
      const groupId = /^\/post\/(\d+)/.exec(path)?.[1];
      const headers = { Authorization: issueToken(account?.id ?? 0) };
      const endpoint = `/mv-network/network/${groupId ? `sharingPost/${groupId}` : 'getUserNetworkInfo'}`;
      expect([name, (await send(endpoint, { headers })).status]).toEqual([name, 200]);
    }
  });

  it('lists requests to missing endpoints', async () => {
    await send('/mv-billing/billing/notYetBuilt');
    await send('/mv-billing/billing/notYetBuilt');
    expect((await send('/_sandbox/api/missing')).body).toEqual(['GET /mv-billing/billing/notYetBuilt']);
  });
});

describe('every service', () => {
  it('ignores double slashes in the path', async () => {
    expect((await send('/mv-ums/ums//getPublicConfigurations')).status).toBe(200);
  });

  it('accepts a token without "Bearer" only where older clients send one', async () => {
    const headers = { Authorization: issueToken(200101) };
    expect((await send('/mv-network/network/getUserNetworkInfo', { headers })).status).toBe(200);
    expect((await send(USER_INFO_PATH, { headers })).status).toBe(401);
  });

  it.each([
    ['an unknown query parameter', '?size=2', 'application/json', '{"column":"a"}', 400],
    ['an unknown field', '', 'application/json', '{"column":"a","at":1}', 400],
    ['a field of the wrong type', '', 'application/json', '{"column":1}', 400],
    ['no body', '', 'application/json', '', 400],
    ['another content type', '', 'text/plain', '{"column":"a"}', 415],
    ['what the service accepts', '', 'application/json', '{"column":"a"}', 200],
  ])('answers a request with %s', async (_case, query, type, body, status) => {
    const headers = { 'Content-Type': type, Authorization: `Bearer ${issueToken(200101)}` };
    const path = `/mv-ums/ums/updateFunnel${query}`;
    expect((await send(path, { method: 'POST', headers, body })).status).toBe(status);
  });

  it('returns only public settings to guests', async () => {
    const { body } = await send('/mv-ums/ums/getPublicConfigurations');
    expect(Object.keys(body).every((key) => key.startsWith('frontEnd.public.'))).toBe(true);
    expect((await send('/mv-ums/ums/getConfigurations')).status).toBe(401);
  });
});

it('escapes the URL on the page that stands in for other websites', async () => {
  const response = await app.request('/_sandbox/outside/site/it/?utm_source=<script>alert(1)</script>');
  expect(await response.text()).not.toContain('<script>alert');
});
