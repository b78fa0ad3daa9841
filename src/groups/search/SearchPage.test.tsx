import { fireEvent, screen, waitFor } from '@testing-library/react';
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest';
import { LanguageStore } from '@/i18n/LanguageStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { SearchStore } from '../SearchStore';
import SearchPage from './SearchPage';

const sandbox = useSandbox();
beforeAll(() => LanguageStore.init('en'));
beforeEach(async () => {
  setScreenWidth(390);
  SearchStore.reset();
  await sandbox.signIn('owner@mivelo.test');
});

afterAll(() => setScreenWidth(1024));

const countSearches = () =>
  sandbox.requests().filter(({ path }) => /carousel\/search|search\/byTitle/.test(path)).length;
const type = (value: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value } });

it('debounces the search while typing, and searches immediately on Enter', async () => {
  renderInRouter('/search', <SearchPage />);
  for (const text of ['n', 'net', 'netflix']) type(text);
  await waitFor(() => expect(SearchStore.posts.isSuccess).toBe(true), { timeout: 4000 });
  expect(countSearches()).toBe(1);
  expect(SearchStore.posts.length).toBeGreaterThan(0);

  type('spotify');
  fireEvent.keyDown(screen.getByRole('searchbox'), { key: 'Enter' });
  await waitFor(() => expect(countSearches()).toBe(2));
  type('  ');
  expect(SearchStore.posts.isIdle).toBe(true);
});

it('suggests creating a group of the matching service, the first result or the typed text', async () => {
  renderInRouter('/search', <SearchPage />);
  for (const [text, expected] of [
    ['casa Rinaldi', 'Netflix di casa Rinaldi'],
    ['nothing like it', 'nothing like it'],
    ['audib', 'Audible'],
  ] as const) {
    type(text);
    fireEvent.keyDown(screen.getByRole('searchbox'), { key: 'Enter' });
    const offer = () => screen.getByText(/has been searched/).parentElement?.textContent;
    await waitFor(() => expect(offer()).toMatch(new RegExp(`^${expected} has been`)));
  }
});

it('opens links to one service, to several services and to a text search', async () => {
  const { currentUrl, unmount } = renderInRouter('/search?tags=netflix', <SearchPage />);
  await waitFor(() => expect(currentUrl()).toBe('/service-network/netflix'));
  unmount();
  const multiServicePage = renderInRouter('/search?tags=netflix,spotify', <SearchPage />);
  await waitFor(() => expect(SearchStore.posts.isSuccess).toBe(true));
  const serviceTags = SearchStore.posts.data.map(({ details }) => details.serviceTag);
  expect(new Set(serviceTags)).toEqual(new Set(['netflix', 'spotify']));
  multiServicePage.unmount();
  renderInRouter('/search?q=spotify', <SearchPage />);
  await waitFor(() => expect(SearchStore.posts.length).toBeGreaterThan(0));
  expect(SearchStore.searchedText).toBe('spotify');
});
