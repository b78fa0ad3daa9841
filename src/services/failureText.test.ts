import { beforeAll, expect, it } from 'vitest';
import { i18nInstance } from '@/lib/translation/i18nInstance';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { ErrorValue, serverMessage } from './AppError';
import { umsClient } from './clients';
import { HTTPException } from './createFetch';
import { failureText } from './failureText';
import { fetchUms } from './fetchers';

const sandbox = useSandbox();

beforeAll(() => {
  i18nInstance.addResourceBundle('en', 'translation', {
    Error: {
      PostPayment: { pay: 'Not paid', card_declined: 'Your card was declined', tooLate: 'Too late' },
      Server: { IsAdmin: 'You are the admin' },
    },
  });
});

const refusal = (message: string) => new HTTPException(400, 'Bad Request', { message });

it.each<[string, unknown, string]>([
  ['a known reason', refusal('Payment: card_declined'), 'Your card was declined'],
  [
    'the same reason from a client',
    new ErrorValue({ code: 'card_declined', message: 'Server.No' }, 402),
    'Your card was declined',
  ],
  [
    'a code that comes with another message',
    new HTTPException(400, 'Bad Request', { code: 'card_declined', message: 'TOO_LATE' }),
    'Your card was declined',
  ],
  ['a reason in another spelling', refusal('TOO_LATE'), 'Too late'],
  ['a reason that is not specific to the page', refusal('IsAdmin'), 'You are the admin'],
  ['an unknown reason', refusal('E_1234'), 'Not paid'],
  ['a request without a response', new TypeError('Failed to fetch'), 'Not paid'],
  ['too many requests', { status: 429 }, 'Limit for the request exceeded, please try later.'],
  [
    'an outdated build',
    new TypeError('Failed to fetch dynamically imported module: /a.js'),
    'A new version is out. Reload the page to get it.',
  ],
])('the message for %s', (_case, failure, text) =>
  expect(failureText(failure, 'PostPayment.pay')).toBe(text),
);

it('finds the reason in a response that only has a code, with clients and fetchers', async () => {
  const fault = () => sandbox.fault({ path: '/mv-ums/ums/x', status: 400, body: { code: 'IsAdmin' } });
  fault();
  const returnedError = await umsClient.get('x');
  fault();
  const thrownError = await fetchUms('/x').catch((failure) => failure as HTTPException);
  expect([failureText(returnedError), failureText(thrownError)]).toEqual([
    'You are the admin',
    'You are the admin',
  ]);
  expect([serverMessage(returnedError), serverMessage(Object(thrownError).data)]).toEqual([
    'IsAdmin',
    'IsAdmin',
  ]);
});

it("prefers the caller's own message", () => {
  const textForReason = (reason: string) => (reason === 'card_declined' ? 'No luck' : undefined);
  expect(failureText(refusal('card_declined'), 'We tried', textForReason)).toBe('No luck');
  expect(failureText(refusal('other'), 'We tried', textForReason)).toBe('We tried');
  expect(failureText(undefined)).toContain('connection error');
});

it('is empty if another user has signed in', async () => {
  await sandbox.signIn('owner@mivelo.test');
  sandbox.fault({ path: '/mv-ums/ums/getUserInfo', delay: 200 });
  const request = umsClient.get('getUserInfo');
  setTimeout(() => void sandbox.signIn('member@mivelo.test'), 50);
  expect(failureText(await request, 'PostPayment.pay')).toBe('');
});
