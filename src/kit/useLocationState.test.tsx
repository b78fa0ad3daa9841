import { act, render } from '@testing-library/react';
import { MemoryRouter, type NavigateFunction, Route, Routes, useLocation, useNavigate } from 'react-router';
import { expect, it } from 'vitest';
import { useLocationState } from './useLocationState';

type Panel = ReturnType<typeof useLocationState<unknown>>;

let panel: Panel;
let count: Panel;
let navigate: NavigateFunction;
let here: ReturnType<typeof useLocation>;

function Page() {
  panel = useLocationState<unknown>('panel', 'closed');
  count = useLocationState<unknown>('count', 1);
  return null;
}

function Outside() {
  navigate = useNavigate();
  here = useLocation();
  return null;
}

const start = (state?: unknown) =>
  render(
    <MemoryRouter initialEntries={[{ pathname: '/search', search: '?q=a', state }]}>
      <Outside />
      <Routes>
        <Route path="/search" element={<Page />} />
        <Route path="*" element={null} />
      </Routes>
    </MemoryRouter>,
  );

it('keeps the address and all other keys, also when several are written in one event', () => {
  start({ other: 'kept' });
  act(() => {
    panel.setLocationState('open');
    count.setLocationState((current: unknown) => Number(current) + 1);
    count.setLocationState((current: unknown) => Number(current) + 1);
  });
  expect(here).toMatchObject({
    pathname: '/search',
    search: '?q=a',
    state: { other: 'kept', panel: 'open', count: 3 },
  });
  expect([panel.value, count.value]).toEqual(['open', 3]);
});

it('gives the default for whatever counts as nothing', () => {
  start({ panel: null, count: 0 });
  expect([panel.value, count.value]).toEqual(['closed', 1]);
});

it('does not bring back a page that was left before an answer arrived', () => {
  start();
  const late = panel.setLocationState;
  act(() => void navigate('/elsewhere'));
  act(() => late('open'));
  expect(here).toMatchObject({ pathname: '/elsewhere', state: null });
});
