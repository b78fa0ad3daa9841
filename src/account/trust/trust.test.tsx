import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { pageStorage } from '@/device/pageStorage';
import { MVCacheConfig } from '@/kit/cache/MVCacheConfig';
import { MISSIONS_PATH } from '@/services/missionsPath';
import { ModalStore } from '@/stores/ModalStore';
import { renderInRouter } from '@/stores/testing/renderInRouter';
import { UserStore } from '@/stores/UserStore';
import StandardModal from '@/ui/overlays/StandardModal';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import AccountTrust from './AccountTrust';
import { MissionsStore } from './MissionsStore';
import { type Mission, missionsOfKind, progressOf } from './missionKinds';
import VerifyEmailModal from './VerifyEmailModal';

const sandbox = useSandbox();
const MISSIONS = `/mv-ums/ums${MISSIONS_PATH}`;

afterEach(() => {
  vi.restoreAllMocks();
  ModalStore.reset();
  UserStore.reset();
});

const mission = (missionName: string, points = 10, completed = false): Mission => ({
  missionName,
  description: missionName,
  imagePath: '',
  points,
  completed,
});

async function open(email: string) {
  await sandbox.signIn(email);
  await UserStore.getUserInfo();
  renderInRouter(
    '/account/trust',
    <MVCacheConfig provider={() => new Map()}>
      <AccountTrust />
      <StandardModal />
      <VerifyEmailModal />
    </MVCacheConfig>,
  );
}

const rowOf = async (text: string) => (await screen.findByText(text)).closest('.MissionRow') as HTMLElement;
const displayedLevel = () => document.querySelector('.MvTrustLinearProgress--badge')?.textContent;

it('sorts missions by points, and ignores unknown names', () => {
  const list = [
    mission('VERIFY_EMAIL', 10, true),
    mission('FIRST_SHARING', 20),
    mission('REFERRAL_TEN', -30),
    mission('CONNECT_GOOGLE', 10),
    mission('TO_THE_MOON', 50, true),
    mission('BAD_PAYER', -5, true),
  ];
  expect(missionsOfKind(list, 'MISSION').map(({ points }) => points)).toEqual([-30, 20, 10, 10]);
  expect(progressOf(list)).toEqual({ profile: { done: 1, share: 50 }, all: { done: 1, share: 25 } });
  expect(progressOf([])).toEqual({ profile: undefined, all: undefined });
});

it('links open missions, and congratulates on completed ones', async () => {
  await open('unreliable@mivelo.test');
  fireEvent.click(await rowOf('Verify your phone number'));
  expect(ModalStore.isPending('verifyPhone')).toBe(false);
  const dialog = await screen.findByRole('dialog', { name: 'Verify your phone number' });
  within(dialog).getByText('Congratulations, you have completed this mission!');
  expect((await rowOf('A share not paid in time')).tagName).toBe('DIV');
  expect((await rowOf('Get 4 stars or more from members')).tagName).toBe('DIV');
});

it('describes completed missions and penalties for screen readers', async () => {
  await open('unreliable@mivelo.test');
  expect((await rowOf('Verify your phone number')).textContent).toMatch(/PTDone$/);
  expect((await rowOf('A share not paid in time')).textContent).toMatch(/PTApplies now$/);
  expect((await rowOf('Get 4 stars or more from members')).textContent).toMatch(/PT$/);
});

it('shows missions completed elsewhere, with the new trust level', async () => {
  await open('unknown@mivelo.test');
  const row = await rowOf('Confirm your email address');
  expect([displayedLevel(), row.dataset.completed]).toEqual([undefined, 'false']);
  const account = sandbox.state.accounts.find(({ email }) => email === 'unknown@mivelo.test');
  Object.assign(account ?? {}, { emailVerified: true });
  fireEvent(document, new Event('visibilitychange'));
  await waitFor(() => expect([displayedLevel(), row.dataset.completed]).toEqual(['10', 'true']));
  // An unchanged record doesn't reload the missions.
  const requestCount = sandbox.requests(MISSIONS).length;
  fireEvent(document, new Event('visibilitychange'));
  await act(async () => void (await UserStore.getUserInfo()));
  expect(sandbox.requests(MISSIONS)).toHaveLength(requestCount);
});

it('shows an error without missions, and retries', async () => {
  sandbox.fault({ path: MISSIONS, status: 503 });
  await open('member@mivelo.test');
  fireEvent.click(await screen.findByRole('button', { name: /try again/i }));
  await rowOf('Confirm your email address');
});

it('relies on the user’s record for the verification, not on the flag of another tab', async () => {
  await open('unknown@mivelo.test');
  const callback = vi.fn();
  act(() => ModalStore.set('verifyEmail', 'pending', callback));
  await screen.findByText('unknown@mivelo.test');
  pageStorage.set('VerifyEmail', 'true');
  await waitFor(() => expect(pageStorage.get('VerifyEmail')).toBeNull(), { timeout: 3000 });
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect([ModalStore.isPending('verifyEmail'), UserStore.user.verified]).toEqual([true, false]);

  const account = sandbox.state.accounts.find(({ email }) => email === 'unknown@mivelo.test');
  Object.assign(account ?? {}, { emailVerified: true });
  pageStorage.set('VerifyEmail', 'true');
  await waitFor(() => expect(callback).toHaveBeenCalledOnce(), { timeout: 4000 });
  expect(ModalStore.isPending('verifyEmail')).toBe(false);
});

it('keeps the loaded missions when a reload fails', async () => {
  await sandbox.signIn('member@mivelo.test');
  expect(await Promise.all([MissionsStore.get(), MissionsStore.getMissions()])).toEqual([true, true]);
  const { level: trustLevel, missions, achievements } = MissionsStore;
  expect([trustLevel > 0, missions.length, achievements[0]?.id]).toEqual([true, 28, '0']);
  sandbox.fault({ path: MISSIONS, status: 503 });
  await MissionsStore.getMissions();
  expect([MissionsStore.status, MissionsStore.missions]).toEqual(['ERROR', missions]);
});
