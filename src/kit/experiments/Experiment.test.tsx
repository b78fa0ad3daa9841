import { act, render, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, Suspense } from 'react';
import { type ScopedMutator, useSWRConfig } from 'swr';
import { beforeEach, expect, it, vi } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { MicroFrontendCache } from '../cache/MicroFrontendCache';
import { Experiment, useVariant, useVariantOf } from './Experiment';
import { ExperimentsProvider } from './ExperimentsProvider';
import { Variant } from './Variant';

const sandbox = useSandbox();
const ALL = '/mv-ab-test/ab/user-experiments';
const ONE = `${ALL}/MV_STORE`;

let mutate: ScopedMutator;
let variants: unknown[];

beforeEach(async () => {
  variants = [];
  vi.spyOn(console, 'error').mockReturnValue();
  sandbox.state.experiments.MV_STORE = 'B';
  await sandbox.signIn('owner@mivelo.test');
});

function Screen() {
  mutate = useSWRConfig().mutate;
  const variant = useVariant();
  variants.push(variant);
  return (
    <>
      <output>{variant ?? 'none'}</output>
      <Variant name="B">the new store</Variant>
    </>
  );
}

function Quick() {
  return <output>{useVariantOf('MV_STORE') ?? 'none'}</output>;
}

const open = (settings: Partial<ComponentProps<typeof Experiment>> = {}) =>
  act(async () =>
    render(
      <MicroFrontendCache name={String(Math.random())}>
        <Suspense>
          <ExperimentsProvider>
            <Experiment name="MV_STORE" defaultVariant="A" {...settings}>
              <Screen />
            </Experiment>
          </ExperimentsProvider>
        </Suspense>
      </MicroFrontendCache>,
    ),
  );

const shown = async () => (await screen.findByRole('status')).textContent;

it('shows the variant from the preloaded list without another request', async () => {
  await open();
  expect(await shown()).toBe('B');
  screen.getByText('the new store');
  expect(sandbox.requests().map(({ path }) => path)).toEqual([ALL]);
});

it.each([
  ['A', 'A'],
  [undefined, 'none'],
])('shows the default variant %s while the service is down', async (defaultVariant, expected) => {
  sandbox.fault({ path: ALL, drop: true, times: 9 });
  sandbox.fault({ path: ONE, status: 503, times: 9 });
  await open({ defaultVariant });
  expect(await shown()).toBe(expected);
  expect(screen.queryByText('the new store')).toBeNull();
});

it('shows the default variant when the requests for the list and the single variant time out', async () => {
  vi.useFakeTimers();
  for (const path of [ALL, ONE]) sandbox.fault({ path, delay: 600_000, times: 9 });
  await open();
  for (let second = 0; second < 9; second += 1) await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(variants).toContain('A');
  // Another micro-frontend has its own cache.
  variants = [];
  await open();
  for (let second = 0; second < 5; second += 1) await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(variants).toContain('A');
});

it('applies a list that arrives late', async () => {
  vi.useFakeTimers();
  sandbox.fault({ path: ALL, delay: 6000 });
  sandbox.fault({ path: ONE, status: 503, times: 9 });
  await open();
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(variants.at(-1)).toBe('A');
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(variants.at(-1)).toBe('B');
});

it('shows the default first when the screen must not suspend', async () => {
  await open({ cacheSettings: { suspense: false, dedupingInterval: 0 } });
  await waitFor(async () => expect(await shown()).toBe('B'));
  expect(variants[0]).toBe('A');
});

it('requests a variant that the list lacks, also without suspending', async () => {
  sandbox.fault({ path: ALL, status: 503, times: 9 });
  await act(async () =>
    render(
      <MicroFrontendCache name="quick">
        <Suspense>
          <ExperimentsProvider>
            <Quick />
          </ExperimentsProvider>
        </Suspense>
      </MicroFrontendCache>,
    ),
  );
  await waitFor(async () => expect(await shown()).toBe('B'));
});

it('updates the screen when the list changes', async () => {
  await open();
  expect(await shown()).toBe('B');
  sandbox.state.experiments.MV_STORE = 'C';
  await act(() => mutate('/user-experiments'));
  expect(await shown()).toBe('C');
});

it('sends one request for the host and all its micro-frontends, however much time has passed', async () => {
  await open();
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 20 * 60_000);
  await open();
  expect((await screen.findAllByRole('status')).map(({ textContent }) => textContent)).toEqual(['B', 'B']);
  expect(sandbox.requests()).toHaveLength(1);
});

it('keeps the current variant when the service fails later on', async () => {
  sandbox.fault({ path: ALL, status: 503, times: 9 });
  await open();
  expect(await shown()).toBe('B');
  sandbox.fault({ path: ONE, status: 503, times: 9 });
  await act(() => mutate('ab-generateVariant-MV_STORE'));
  await act(() => mutate('/user-experiments'));
  expect(sandbox.requests(ONE).at(-1)?.status).toBe(503);
  expect(await shown()).toBe('B');
});
