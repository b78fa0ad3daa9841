/*
 * Checks how the registered routes decide which links the bars show, and how a pathname maps to a
 * main section. Tests that depend on routes call `setOpenRoutes` first, because the list lives in
 * the module and stays set until the next call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { afterEach, expect, it, vi } from 'vitest';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { MicroFrontendCache } from '../cache/MicroFrontendCache';
import { isRouteOpen, mainSectionOf, setOpenRoutes } from './openRoutes';
import { PageWrapper } from './PageWrapper';

const sandbox = useSandbox();
afterEach(() => setScreenWidth(1024));

/**
 * Prefers the `aria-label` to the text, so that buttons with only an icon have a name here too.
 */
const names = (role: 'button' | 'link') =>
  screen.queryAllByRole(role).map((element) => element.getAttribute('aria-label') ?? element.textContent);

/**
 * The width has to be set before rendering, as the choice between phone and wide bars depends on
 * it.
 */
async function renderPage(width: number) {
  setScreenWidth(width);
  await sandbox.signIn('owner@mivelo.test');
  await act(async () =>
    render(
      <MicroFrontendCache name={String(width)}>
        <MemoryRouter>
          <PageWrapper hasNavBar navigateToUrl={vi.fn()} />
        </MemoryRouter>
      </MicroFrontendCache>,
    ),
  );
}

it('the bars of phones link only to routes that a feature provides', async () => {
  setOpenRoutes([{ path: '/sharings/:route' }, { path: '/logout', exact: true }]);
  await renderPage(390);
  expect(names('button')).toEqual(['Groups', 'Menu']);
  fireEvent.click(screen.getByRole('button', { name: 'Menu' }));
  expect(names('button')).toEqual(expect.arrayContaining(['Logout']));
  expect(screen.queryByRole('button', { name: 'Wallet' })).toBeNull();
});

it('the bars of wide screens link only to routes that a feature provides', async () => {
  setOpenRoutes([{ path: '/sharings/:route' }, { path: '/feed' }]);
  await renderPage(1280);
  // The sidebar is lazy-loaded. Without waiting for one of its links, the check for "Contacts"
  // could pass while only the skeleton is there.
  await screen.findByRole('link', { name: 'My Groups' });
  expect(names('link')).not.toContain('Contacts');
  expect(names('button')).toEqual(['Side menu', 'notifications']);
});

it.each([
  ['/wallet?tab=1', true],
  ['/wallet/more', false],
  ['/post/12/chat', true],
  ['/posts', false],
  ['/', true],
  ['/v2/search/people', true],
  ['/v2/create', false],
])('isRouteOpen(%s) returns %s', (url, expected) => {
  // "/v2/search/people" is open because its row isn't exact, whereas "/v2/create" matches only the
  // fallback, which doesn't count as a page.
  setOpenRoutes([
    { path: '/wallet', exact: true },
    { path: '/post/:id' },
    { path: '/v2/search' },
    { path: '/v2', isFallback: true },
  ]);
  expect(isRouteOpen(url)).toBe(expected);
});

it.each([
  ['/', 'home'],
  ['/v2/', 'home'],
  ['/v2/sharings/joined', 'groups'],
  ['/social/contacts', 'contacts'],
  ['/account', undefined],
])('%s belongs to %s', (pathname, section) => {
  expect(mainSectionOf(pathname)).toBe(section);
});
