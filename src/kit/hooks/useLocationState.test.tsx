import { act, render } from '@testing-library/react';
import { MemoryRouter, type NavigateFunction, Route, Routes, useLocation, useNavigate } from 'react-router';
import { expect, it } from 'vitest';
import { useLocationState } from './useLocationState';
import { useParameters } from './useParameters';

type Panel = ReturnType<typeof useLocationState<unknown>>;

let panel: Panel;
let count: Panel;
let parameters: ReturnType<typeof useParameters>;
let navigate: NavigateFunction;
let currentLocation: ReturnType<typeof useLocation>;

function Page() {
  panel = useLocationState<unknown>('panel', 'closed');
  count = useLocationState<unknown>('count', 1);
  parameters = useParameters();
  return null;
}

function Outside() {
  navigate = useNavigate();
  currentLocation = useLocation();
  return null;
}

const renderPage = (state?: unknown, search = '?q=a') =>
  render(
    <MemoryRouter initialEntries={[{ pathname: '/search', search, state }]}>
      <Outside />
      <Routes>
        <Route path="/search" element={<Page />} />
        <Route path="*" element={null} />
      </Routes>
    </MemoryRouter>,
  );

it('keeps the URL and all other keys, also after several updates in one event', () => {
  renderPage({ other: 'kept' });
  act(() => {
    panel.setLocationState('open');
    count.setLocationState((current: unknown) => Number(current) + 1);
    count.setLocationState((current: unknown) => Number(current) + 1);
  });
  expect(currentLocation).toMatchObject({
    pathname: '/search',
    search: '?q=a',
    state: { other: 'kept', panel: 'open', count: 3 },
  });
  expect([panel.value, count.value]).toEqual(['open', 3]);
});

it('updates query parameters and state in one event', () => {
  renderPage({ other: 'kept' }, '?q=a&tags=x&tags=y,z&page=2');
  expect(parameters.list('tags')).toEqual(['x', 'y', 'z']);
  act(() => {
    parameters.setParameters({ q: 'b & c', tags: ['x', 'z'] });
    panel.setLocationState('open');
    parameters.setParameters({ page: '', props: [] });
  });
  expect(currentLocation).toMatchObject({
    search: '?q=b+%26+c&tags=x%2Cz',
    state: { other: 'kept', panel: 'open' },
  });
  expect([parameters.text('q'), parameters.list('tags'), parameters.text('page')]).toEqual([
    'b & c',
    ['x', 'z'],
    '',
  ]);
});

it('returns the default for falsy values', () => {
  renderPage({ panel: null, count: 0 });
  expect([panel.value, count.value]).toEqual(['closed', 1]);
});

it('does not return to a page that the user left before the response arrived', () => {
  renderPage();
  const setAfterLeaving = panel.setLocationState;
  act(() => void navigate('/elsewhere'));
  act(() => setAfterLeaving('open'));
  expect(currentLocation).toMatchObject({ pathname: '/elsewhere', state: null });
});
