import { afterEach, describe, expect, it, vi } from 'vitest';
import { locale } from '@/lib/locale';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { ApiClient, type HeaderMap } from './ApiClient';
import { isError } from './AppError';
import { financialClient, plainClient, umsClient, v1Client } from './clients';

const client = new ApiClient('https://api.test/v1/', undefined, false);

function mockResponse(body: string, init?: ResponseInit) {
  return vi.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response(body, init));
}

describe('a request', () => {
  it.each([
    ['users', 'https://api.test/v1/users'],
    ['/users?page=1', 'https://api.test/v1/users?page=1'],
    ['https://other.test/x', 'https://other.test/x'],
  ])('to %s is sent to %s', async (path, url) => {
    const fetchSpy = mockResponse('{}');
    await client.get(path);
    expect(fetchSpy).toHaveBeenCalledWith(url, expect.anything());
  });

  it.each<[string, unknown, HeaderMap, string | undefined, string | null]>([
    ['a record', { a: [1] }, {}, '{"a":[1]}', 'application/json'],
    ['a number', 12, {}, '12', 'application/json'],
    ['a text', 'say "hi"\n', { 'content-type': 'application/json' }, 'say "hi"\n', 'application/json'],
    ['nothing', undefined, {}, undefined, null],
  ])('has the body and content type of %s', async (_kind, body, headers, text, type) => {
    const fetchSpy = mockResponse('{}');
    await client.post('x', body, null, headers);
    const init = fetchSpy.mock.calls[0]?.[1];
    expect(init?.body).toBe(text);
    expect(new Headers(init?.headers).get('Content-Type')).toBe(type);
  });

  it('lets the browser set the content type of a form, and sends DELETE without a body', async () => {
    const fetchSpy = mockResponse('{}');
    const form = new FormData();
    await client.put('x', form, null, { 'Content-Type': 'multipart/form-data' });
    await client.delete('x', { id: 1 });
    expect(fetchSpy.mock.calls.map(([, init]) => init?.body)).toEqual([form, undefined]);
    expect(new Headers(fetchSpy.mock.calls[0]?.[1]?.headers).has('Content-Type')).toBe(false);
  });
});

describe('the headers', () => {
  afterEach(() => locale.use(undefined));

  it.each([
    ['the token of the service', umsClient, 't', undefined, 'Bearer t'],
    ['no token, as a guest', financialClient, undefined, undefined, null],
    ['a basic key, to an outside service', plainClient, 'key', undefined, 'Basic key'],
    ["the caller's own authorization", umsClient, 't', { authorization: 'own' }, 'own'],
  ])('contain %s', (_case, apiClient, token, headers, authorization) => {
    expect(apiClient.getHeaders({ token, headers }).get('Authorization')).toBe(authorization);
  });

  it('contain the language for the older API', () => {
    locale.use('pt');
    expect(v1Client.getHeaders({}).get('X-localization')).toBe('pt');
  });
});

describe('a response', () => {
  it.each<[string, string, ResponseInit, object]>([
    [
      'a refusal with a message',
      '{"code":"C1","message":"M"}',
      { status: 400 },
      { status: 400, code: 'C1', __e__: { endpoint: 'x', code: 'C1', message: 'Server.M' } },
    ],
    [
      'a refusal without a message',
      '{"error":"E"}',
      { status: 429 },
      { status: 429, __e__: { endpoint: 'x', response: { status: 429, data: { error: 'E' } } } },
    ],
    [
      'a refusal with only a code',
      '{"code":"C1"}',
      { status: 400 },
      { status: 400, code: 'C1', __e__: { endpoint: 'x', response: { data: { code: 'C1' } } } },
    ],
    [
      'an HTML error page',
      '<html>',
      { status: 502 },
      { status: 502, __e__: { response: { data: '<html>' } } },
    ],
    [
      'an error with status 200',
      '{"error":"E"}',
      {},
      { status: undefined, __e__: { endpoint: 'x', message: 'Server.E' } },
    ],
  ])('that is %s is returned as an ErrorValue', async (_kind, body, init, failure) => {
    mockResponse(body, init);
    const response = await client.get('x?token=secret');
    expect(isError(response)).toBe(true);
    expect(response).toMatchObject(failure);
  });

  it('is parsed as JSON whatever its content type, or else returned as text', async () => {
    mockResponse('{"a_b":1}', { headers: { 'Content-Type': 'text/plain' } });
    expect(await client.get('x')).toEqual({ a_b: 1 });
    mockResponse('');
    expect(await client.get('x')).toBe('');
  });

  it('is converted to camel case, with lists as records, only for some services', async () => {
    mockResponse('{"user_id":1,"items":[{"first_name":"Ann"}]}');
    expect(await plainClient.get('https://x.test')).toEqual({
      userId: 1,
      items: { 0: { firstName: 'Ann' } },
    });
    expect(await umsClient.get('x')).toEqual({ user_id: 1, items: [{ first_name: 'Ann' }] });
  });
});

describe('a call never throws', () => {
  const sandbox = useSandbox();
  const path = '/mv-ums/ums/getUserInfo';

  it('when the connection breaks', async () => {
    sandbox.fault({ path, drop: true });
    expect(await umsClient.get('getUserInfo')).toMatchObject({ code: 'ERR_NETWORK', status: undefined });
  });

  it('when the request times out', async () => {
    vi.spyOn(globalThis, 'fetch').mockRejectedValue(new DOMException('late', 'TimeoutError'));
    expect(await umsClient.get('getUserInfo')).toMatchObject({ code: 'ECONNABORTED' });
  });

  it("when the body can't be serialised", async () => {
    const cyclic: Record<string, unknown> = {};
    cyclic.self = cyclic;
    expect(isError(await umsClient.post('updateFunnel', cyclic))).toBe(true);
    expect(sandbox.requests()).toEqual([]);
  });
});

describe('the token of a request', () => {
  const sandbox = useSandbox();
  const sentAuthorization = (call: Promise<unknown>) =>
    call.then(() => sandbox.requests().at(-1)?.headers.authorization ?? null);

  it("is the session's token, unless the caller passes another one or null", async () => {
    const path = 'getPublicConfigurations';
    expect(await sentAuthorization(umsClient.get(path))).toBeNull();
    const token = await sandbox.signIn('owner@mivelo.test');
    expect(await sentAuthorization(umsClient.get(path))).toBe(`Bearer ${token}`);
    expect(await sentAuthorization(umsClient.get(path, 'newer'))).toBe('Bearer newer');
    expect(await sentAuthorization(umsClient.get(path, null))).toBeNull();
  });

  it("isn't sent to other companies' services", async () => {
    await sandbox.signIn('owner@mivelo.test');
    const url = `${window.location.origin}/mv-ums/ums/getPublicConfigurations`;
    expect(await sentAuthorization(plainClient.get(url))).toBeNull();
  });
});
