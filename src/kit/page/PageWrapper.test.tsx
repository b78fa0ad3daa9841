import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { MemoryRouter } from 'react-router';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { setScreenWidth } from '../../../sandbox/testing/setScreenWidth';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { MicroFrontendCache } from '../cache/MicroFrontendCache';
import { PageWrapper, type PageWrapperProps } from './PageWrapper';

const sandbox = useSandbox();
const navigateToUrl = vi.fn();
const isRequested = (path: string) => sandbox.requests().some((request) => request.path.endsWith(path));

const sideServices = [
  '/mv-ums/ums/getUserInfo',
  '/mv-ums/ums/getRiskManagementStatus',
  '/mv-ums/ums/getConfigurations',
  '/mv-ab-test/ab/user-experiments',
  '/mv-ab-test/ab/user-experiments/MV_STORE',
  '/mv-notification/notification/notificationsSummary',
];

const forbidCreating = () => {
  for (const account of sandbox.state.accounts) account.risk.createNewGroup = false;
};

beforeEach(async () => {
  navigateToUrl.mockReset();
  vi.spyOn(console, 'error').mockReturnValue();
  await sandbox.signIn('owner@mivelo.test');
});
afterEach(() => {
  setScreenWidth(1024);
});

const renderPage = (props: Partial<PageWrapperProps> = {}, path = '/home') =>
  act(async () =>
    render(
      <MicroFrontendCache name={String(Math.random())}>
        <MemoryRouter initialEntries={[path]}>
          <PageWrapper hasNavBar navigateToUrl={navigateToUrl} {...props}>
            the page
          </PageWrapper>
        </MemoryRouter>
      </MicroFrontendCache>,
    ),
  );

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

describe.each([
  ['phones', 390],
  ['wide screens', 1280],
])('on %s', (_screen, width) => {
  beforeEach(() => setScreenWidth(width));

  it('opens the creation of a group', async () => {
    await renderPage();
    await screen.findByRole('button', { name: 'Create Group' });
    await waitFor(() => expect(isRequested('/getRiskManagementStatus')).toBe(true));
    press('Create Group');
    expect(navigateToUrl).toHaveBeenCalledExactlyOnceWith('/create');
  });

  it('shows limited users why they can’t create a group', async () => {
    forbidCreating();
    await renderPage();
    await screen.findByRole('button', { name: 'Create Group' });
    await waitFor(() => {
      press('Create Group');
      screen.getByText(/Your account has been limited/);
    });
    navigateToUrl.mockReset();
    press('Create Group');
    expect(navigateToUrl).not.toHaveBeenCalled();
  });

  it('calls `onCannotCreatePost` instead of showing its own message', async () => {
    forbidCreating();
    const refuse = vi.fn();
    await renderPage({ onCannotCreatePost: refuse });
    await screen.findByRole('button', { name: 'Create Group' });
    await waitFor(() => {
      press('Create Group');
      expect(refuse).toHaveBeenCalled();
    });
    expect(screen.queryByText(/Your account has been limited/)).toBeNull();
  });

  it('keeps the page and its navigation working while all other services are down', async () => {
    for (const path of sideServices) sandbox.fault({ path, drop: true, times: 99 });
    await renderPage({ FullTopAppBarProps: { mobileProps: { title: 'Network', showUserInfo: true } } });
    screen.getByText('the page');
    await screen.findByRole('button', { name: 'Create Group' });
    fireEvent.click(await screen.findByText('Contacts'));
    expect(navigateToUrl).toHaveBeenCalledWith('/social');
    expect(sandbox.requests().filter(({ status }) => status === 200)).toEqual([]);
  });
});

it('sends no requests for guests', async () => {
  await renderPage({ isPublic: true, hasNavBar: false });
  expect(await screen.findByRole('button', { name: 'Signup' })).toBeTruthy();
  await screen.findByRole('link', { name: 'Contacts' });
  expect(screen.queryByRole('button', { name: 'Create Group' })).toBeNull();
  expect(sandbox.requests()).toEqual([]);
});

it('shows the signed-in user and the active section', async () => {
  await renderPage({ activeTab: 'groups' });
  const { name, surname } = sandbox.state.accounts.find(({ email }) => email === 'owner@mivelo.test') ?? {};
  fireEvent.click(await screen.findByRole('link', { name: new RegExp(`^${name} ${surname}`) }));
  expect(navigateToUrl).toHaveBeenCalledWith('/account/settings');
  expect(screen.getByRole('link', { current: 'page' }).textContent).toBe('My Groups');
});

it.each([
  [null, true],
  ['true', true],
  ['false', false],
  ['0', false],
  ['', false],
])('restores the state of the sidebar (%j), and stores changes to it', async (stored, isExpanded) => {
  if (stored !== null) localStorage.setItem('navbar.status', stored);
  await renderPage({ isPublic: true });
  const toggle = await screen.findByRole('button', { name: 'Side menu' });
  await screen.findByRole('link', { name: 'Contacts' });
  expect(screen.queryByText('Contacts') !== null).toBe(isExpanded);
  fireEvent.click(toggle);
  expect(screen.queryByText('Contacts') !== null).toBe(!isExpanded);
  expect(localStorage.getItem('navbar.status')).toBe(String(!isExpanded));
});

it('lets a page override the props of its top bar', async () => {
  const elsewhere = vi.fn();
  await renderPage({ FullTopAppBarProps: { isPublic: true, navigateToUrl: elsewhere } });
  fireEvent.click(await screen.findByRole('button', { name: 'Login' }));
  expect(elsewhere).toHaveBeenCalledWith('/login');
  expect(navigateToUrl).not.toHaveBeenCalled();
});
