import { act, render, screen, waitFor } from '@testing-library/react';
import { type ComponentProps, Suspense } from 'react';
import { type ScopedMutator, useSWRConfig } from 'swr';
import { beforeEach, expect, it, vi } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { MicroFrontendCache } from '../cache/MicroFrontendCache';
import { Experiment, useVariant, useVariantOf } from './Experiment';
import { ExperimentsProvider, useAbTest } from './ExperimentsProvider';
import { Variant } from './Variant';

const sandbox = useSandbox();
const LIST_PATH = '/mv-ab-test/ab/user-experiments';
const VARIANT_PATH = `${LIST_PATH}/MV_STORE`;

let mutate: ScopedMutator;
let abTest: ReturnType<typeof useAbTest>;
let variants: unknown[];

beforeEach(async () => {
  variants = [];
  vi.spyOn(console, 'error').mockReturnValue();
  sandbox.state.experiments.MV_STORE = 'B';
  await sandbox.signIn('owner@mivelo.test');
});

function Screen() {
  mutate = useSWRConfig().mutate;
  abTest = useAbTest();
  const variant = useVariant();
  variants.push(variant);
  return (
    <>
      <output>{variant ?? 'none'}</output>
      <Variant name="B">the new store</Variant>
    </>
  );
}

function NonSuspendingScreen() {
  return <output>{useVariantOf('MV_STORE') ?? 'none'}</output>;
}

const renderExperiment = (settings: Partial<ComponentProps<typeof Experiment>> = {}) =>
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

const shownVariant = async () => (await screen.findByRole('status')).textContent;

it('shows the variant from the preloaded list without another request', async () => {
  await renderExperiment();
  expect(await shownVariant()).toBe('B');
  screen.getByText('the new store');
  expect(sandbox.requests().map(({ path }) => path)).toEqual([LIST_PATH]);
});

it.each([
  ['A', 'A'],
  [undefined, 'none'],
])('shows the default variant %s while the service is down', async (defaultVariant, expected) => {
  sandbox.fault({ path: LIST_PATH, drop: true, times: 9 });
  sandbox.fault({ path: VARIANT_PATH, status: 503, times: 9 });
  await renderExperiment({ defaultVariant });
  expect(await shownVariant()).toBe(expected);
  expect(screen.queryByText('the new store')).toBeNull();
});

it('shows the default variant when the requests for the list and the single variant time out', async () => {
  vi.useFakeTimers();
  for (const path of [LIST_PATH, VARIANT_PATH]) sandbox.fault({ path, delay: 600_000, times: 9 });
  await renderExperiment();
  for (let second = 0; second < 9; second += 1) await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(variants).toContain('A');
  // Another micro-frontend has its own cache.
  variants = [];
  await renderExperiment();
  for (let second = 0; second < 5; second += 1) await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(variants).toContain('A');
});

it('applies a list that arrives late', async () => {
  vi.useFakeTimers();
  sandbox.fault({ path: LIST_PATH, delay: 6000 });
  sandbox.fault({ path: VARIANT_PATH, status: 503, times: 9 });
  await renderExperiment();
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(variants.at(-1)).toBe('A');
  await act(() => vi.advanceTimersByTimeAsync(2000));
  expect(variants.at(-1)).toBe('B');
});

it('shows the default first when the screen must not suspend', async () => {
  await renderExperiment({ cacheSettings: { suspense: false, dedupingInterval: 0 } });
  await waitFor(async () => expect(await shownVariant()).toBe('B'));
  expect(variants[0]).toBe('A');
});

it('requests a variant that the list lacks, also without suspending', async () => {
  sandbox.fault({ path: LIST_PATH, status: 503, times: 9 });
  await act(async () =>
    render(
      <MicroFrontendCache name="quick">
        <Suspense>
          <ExperimentsProvider>
            <NonSuspendingScreen />
          </ExperimentsProvider>
        </Suspense>
      </MicroFrontendCache>,
    ),
  );
  await waitFor(async () => expect(await shownVariant()).toBe('B'));
});

it('updates the screen when the list changes', async () => {
  await renderExperiment();
  expect(await shownVariant()).toBe('B');
  sandbox.state.experiments.MV_STORE = 'C';
  await act(() => mutate('/user-experiments'));
  expect(await shownVariant()).toBe('C');
});

it('sends one request for the host and all its micro-frontends, however much time has passed', async () => {
  await renderExperiment();
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 20 * 60_000);
  await renderExperiment();
  expect((await screen.findAllByRole('status')).map(({ textContent }) => textContent)).toEqual(['B', 'B']);
  expect(sandbox.requests()).toHaveLength(1);
});

it('keeps the current variant when the service fails later on', async () => {
  sandbox.fault({ path: LIST_PATH, status: 503, times: 9 });
  await renderExperiment();
  expect(await shownVariant()).toBe('B');
  sandbox.fault({ path: VARIANT_PATH, status: 503, times: 9 });
  await act(() => mutate('ab-generateVariant-MV_STORE'));
  await act(() => mutate('/user-experiments'));
  expect(sandbox.requests(VARIANT_PATH).at(-1)?.status).toBe(503);
  expect(await shownVariant()).toBe('B');
});

it('keeps the list if it can’t be loaded again, as the open page may depend on it', async () => {
  await renderExperiment();
  sandbox.fault({ path: LIST_PATH, status: 503, times: 9 });
  await act(() => mutate('/user-experiments'));
  expect(sandbox.requests(LIST_PATH).at(-1)?.status).toBe(503);
  expect(abTest.variantOf?.('MV_STORE')).toBe('B');
});
