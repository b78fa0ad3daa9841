import { expect, it, vi } from 'vitest';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { AppError, isError } from './AppError';
import { umsClient } from './clients';
import { confirmChange, isOutcomeUnknown } from './confirmChange';
import { failureText } from './failureText';
import { fetchUms } from './fetchers';

const sandbox = useSandbox();
const path = '/mv-ums/ums/updateFunnel';

const faces = [
  ['client', () => umsClient.post('/updateFunnel', { column: 'x' })],
  ['fetcher', () => fetchUms('/updateFunnel', { method: 'POST', body: '{"column":"x"}' })],
] as const;

it.each(
  faces.flatMap(
    ([face, change]) =>
      [
        [face, 'made, though its answer was lost', change, { drop: true }, true, true],
        [face, 'made by the try before', change, { status: 404, body: { message: 'NOT_FOUND' } }, true, true],
        [face, 'not made', change, { status: 400, body: { message: 'WRONG' } }, false, false],
        [face, 'open while the service stays silent', change, { drop: true }, undefined, false],
        [face, 'not even looked at', change, { status: 429 }, true, false],
      ] as const,
  ),
)('through the %s, a change is %s', async (_face, _case, change, fault, holds, isMade) => {
  await sandbox.signIn('owner@mivelo.test');
  vi.spyOn(console, 'warn').mockReturnValue();
  sandbox.fault({ path, ...fault });
  const ask = async () => (holds === undefined ? Promise.reject(new Error('silent')) : holds);
  const outcome = await confirmChange(change(), ask).catch((failure: unknown) => failure);
  expect(!isError(outcome) && !(outcome instanceof Error)).toBe(isMade);
});

it.each([
  ['open while its answer is late, whatever holds now', { delay: 600_000 }, false, true],
  ['open while nobody says what holds', { drop: true }, undefined, true],
  ['open while the question fails, too', { drop: true }, AppError.create(), true],
  ['not made when the service says so after a broken connection', { drop: true }, false, false],
  ['not made when it was refused', { status: 400 }, undefined, false],
])('a change is %s', async (_case, fault, holds, isUnknown) => {
  await sandbox.signIn('owner@mivelo.test');
  vi.useFakeTimers();
  sandbox.fault({ path, ...fault, times: faces.length });
  for (const [, change] of faces) {
    const outcome = confirmChange(change(), async () => holds).catch((failure: unknown) => failure);
    await vi.advanceTimersByTimeAsync(30_000);
    const failure = await outcome;
    expect([isOutcomeUnknown(failure), failureText(failure, 'It failed') !== 'It failed']).toEqual([
      isUnknown,
      isUnknown,
    ]);
  }
});
