import { expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { AppError, isError } from './AppError';
import { umsClient } from './clients';
import { confirmChange, isOutcomeUnknown } from './confirmChange';
import { failureText } from './failureText';
import { fetchUms } from './fetchers';

const sandbox = useSandbox();
const path = '/mv-ums/ums/updateFunnel';

const requestApis = [
  ['client', () => umsClient.post('/updateFunnel', { column: 'x' })],
  ['fetcher', () => fetchUms('/updateFunnel', { method: 'POST', body: '{"column":"x"}' })],
] as const;

it.each(
  requestApis.flatMap(
    ([api, change]) =>
      [
        [api, 'made if only its response got lost', change, { drop: true }, true, true],
        [
          api,
          'made if an earlier attempt has succeeded',
          change,
          { status: 404, body: { message: 'NOT_FOUND' } },
          true,
          true,
        ],
        [api, 'not made', change, { status: 400, body: { message: 'WRONG' } }, false, false],
        [api, 'not confirmed if the check fails', change, { drop: true }, undefined, false],
        [api, 'not made if there were too many requests', change, { status: 429 }, true, false],
      ] as const,
  ),
)('through the %s, a change is %s', async (_api, _case, change, fault, checkResult, isMade) => {
  await sandbox.signIn('owner@mivelo.test');
  vi.spyOn(console, 'warn').mockReturnValue();
  sandbox.fault({ path, ...fault });
  const check = async () => (checkResult === undefined ? Promise.reject(new Error('silent')) : checkResult);
  const outcome = await confirmChange(change(), check).catch((failure: unknown) => failure);
  expect(!isError(outcome) && !(outcome instanceof Error)).toBe(isMade);
});

it.each([
  ['unknown after a timeout, whatever the check returns', { delay: 600_000 }, false, true],
  ['unknown if the check returns undefined', { drop: true }, undefined, true],
  ['unknown if the check fails too', { drop: true }, AppError.create(), true],
  ['not made if the check says so after a broken connection', { drop: true }, false, false],
  ['not made if it was refused', { status: 400 }, undefined, false],
])('a change is %s', async (_case, fault, checkResult, isUnknown) => {
  await sandbox.signIn('owner@mivelo.test');
  vi.useFakeTimers();
  sandbox.fault({ path, ...fault, times: requestApis.length });
  for (const [, change] of requestApis) {
    const outcome = confirmChange(change(), async () => checkResult).catch((failure: unknown) => failure);
    await vi.advanceTimersByTimeAsync(30_000);
    const failure = await outcome;
    expect([isOutcomeUnknown(failure), failureText(failure, 'It failed') !== 'It failed']).toEqual([
      isUnknown,
      isUnknown,
    ]);
  }
});
