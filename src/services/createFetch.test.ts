import { describe, expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { createFetch, generateGetKey, getErrorMessage, HTTPException } from './createFetch';
import { fetchUms } from './fetchers';

describe('a fetcher', () => {
  const sandbox = useSandbox();
  const path = '/mv-ums/ums/getUserInfo';

  it('sends the token of the user who is signed in at that moment', async () => {
    await sandbox.signIn('owner@mivelo.test');
    expect(await fetchUms('/getUserInfo')).toMatchObject({ email: 'owner@mivelo.test' });
    await sandbox.signIn('member@mivelo.test');
    expect(await fetchUms('/getUserInfo')).toMatchObject({ email: 'member@mivelo.test' });
    expect(sandbox.requests().map((request) => request.path)).toEqual([path, path]);
  });

  it("throws the service's refusal with its body, even for guests", async () => {
    const body = { message: 'Error: CODE_WRONG' };
    sandbox.fault({ path, status: 422, body });
    const failure = await fetchUms('/getUserInfo').catch((error) => error);
    expect(failure).toBeInstanceOf(HTTPException);
    expect(failure).toMatchObject({ status: 422, data: body });
    expect(getErrorMessage(failure)).toBe('CODE_WRONG');
    await expect(fetchUms('/getUserInfo')).rejects.toMatchObject({ status: 401 });
  });

  it.each([
    ['the service doesn’t respond', () => sandbox.fault({ path, delay: 9000 }), undefined],
    ['the token can’t be read', () => {}, () => new Promise<string>(() => {})],
  ])('times out after 8 s while %s', async (_case, arrange, tokenSource) => {
    vi.useFakeTimers();
    arrange();
    const fetcher = createFetch(`${window.location.origin}/mv-ums/ums`, tokenSource);
    const settled = vi.fn();
    fetcher('/getUserInfo').catch(settled);
    await vi.advanceTimersByTimeAsync(7999);
    expect(settled).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect(settled).toHaveBeenCalledWith(expect.objectContaining({ name: 'AbortError' }));
  });

  it('waits 30 s for the response to a change', async () => {
    await sandbox.signIn('owner@mivelo.test');
    vi.useFakeTimers();
    const change = { method: 'POST', body: '{"column":"x"}' };
    sandbox.fault({ path: '/mv-ums/ums/updateFunnel', delay: 29_000 });
    const made = vi.fn();
    fetchUms('/updateFunnel', change).then(made);
    await vi.advanceTimersByTimeAsync(29_500);
    expect(made).toHaveBeenCalledOnce();
  });
});

describe('the headers of a fetcher', () => {
  it.each([
    [
      'its defaults',
      {},
      null,
      { 'content-type': 'application/json', authorization: 'Bearer t', 'x-app': 'web' },
    ],
    ['no token', {}, { noToken: true }, { 'content-type': 'application/json', 'x-app': 'web' }],
    [
      "the call's own type and value",
      { 'content-type': 'text/plain', 'x-app': 'phone' },
      { noDefaultHeader: true },
      { 'content-type': 'text/plain', authorization: 'Bearer t', 'x-app': 'phone' },
    ],
  ])('contain %s', async (_case, headers, options, expected) => {
    const fetchSpy = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(null, { status: 204 }));
    const fetcher = createFetch('https://api.test', async () => 't', { 'X-App': 'web' });
    expect(await fetcher('/x', { headers }, options)).toBeNull();
    const received = [...new Headers(fetchSpy.mock.calls[0]?.[1]?.headers)];
    expect(Object.fromEntries(received.map(([name, value]) => [name.toLowerCase(), value]))).toEqual(
      expected,
    );
  });
});

it('returns a text response as text, even if labelled as JSON, and throws an HTML error page without its body', async () => {
  const fetcher = createFetch('https://api.test');
  const fetchSpy = vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('ok'));
  expect(await fetcher('/x')).toBe('ok');
  const headers = { 'content-type': 'application/json' };
  fetchSpy.mockResolvedValueOnce(new Response('https://bank.test/?a=1', { headers }));
  expect(await fetcher('/x')).toBe('https://bank.test/?a=1');
  fetchSpy.mockResolvedValueOnce(new Response('[{"id": 1', { headers }));
  await expect(fetcher('/x')).rejects.toThrow();
  fetchSpy.mockResolvedValueOnce(new Response('<html>', { status: 500, statusText: 'Broken' }));
  const failure = await fetcher('/x').then(Object, Object);
  expect([failure.message, failure.data, getErrorMessage(failure)]).toEqual(['500 Broken', null, null]);
});

it.each([
  ['', ''],
  ['/users', '/users?page=2&size=10'],
  ['/search?q=a', '/search?q=a&page=2&size=10'],
])('the cache key of the third page of "%s" is "%s"', (path, key) =>
  expect(generateGetKey(path, 10)(2)).toBe(key),
);
