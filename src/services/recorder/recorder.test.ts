import { waitFor } from '@testing-library/dom';
import { beforeEach, expect, it, vi } from 'vitest';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import type { UserInfo } from '../records';

const sandbox = useSandbox();
const recordedCommands = () =>
  sandbox.state.told.map(({ command, data }) => [command, ...(data as unknown[])]).reverse();

beforeEach(() => {
  vi.resetModules();
  Object.assign(globalThis, {
    hj: undefined,
    _hjSettings: undefined,
    CapacitorCustomPlatform: undefined,
    mayLoadOutsideScripts: () => true,
  });
});

async function openRecorder() {
  const { SessionRecorder } = await import('./SessionRecorder');
  const { firstScreen } = await import('@/lib/firstScreen');
  firstScreen.markReady();
  return SessionRecorder;
}

const user = { id: 7, lang: 'it', marketCountry: 'IT', createdAt: '2024-01-02' } as UserInfo;

it('sends commands in order, starting with init', async () => {
  vi.useFakeTimers({ now: new Date('2026-05-04T12:00Z'), toFake: ['Date'] });
  const recorder = await openRecorder();
  recorder.route('/too-early');
  recorder.init();
  recorder.route('/post/5');
  recorder.modal('sharePost');
  recorder.user(7);
  recorder.identify({ ...user, birthday: '2000-05-05' }, { country: 'ES', groups: 2 });
  recorder.funnel('credit_card_saved');
  await waitFor(() => expect(recordedCommands()).toHaveLength(7));
  recorder.identify(user, {});
  await waitFor(() => expect(recordedCommands()).toHaveLength(8));
  const userFields = { registration: '2024-01-02', id: 7, lang: 'it' };
  expect(recordedCommands()).toEqual([
    ['page', expect.any(String), { hjid: 1, hjsv: 6 }],
    ['tagRecording', ['app_version: 2.812']],
    ['stateChange', '/post/5'],
    ['stateChange', '/modal/sharePost'],
    ['stateChange', '/user_id/7'],
    ['identify', 7, { ...userFields, country: 'ES', age: 25, groups: 2 }],
    ['stateChange', '/funnel/credit_card_saved'],
    ['identify', 7, { ...userFields, country: 'IT', age: 0 }],
  ]);
});

it.each([
  ['in the native app', { CapacitorCustomPlatform: { name: 'android' } }, '1'],
  ['if the URL contained a secret', { mayLoadOutsideScripts: () => false }, '1'],
  ['without a site id', {}, ''],
])('records nothing %s', async (_case, globals, siteId) => {
  Object.assign(globalThis, globals);
  const { settings } = await import('../settings');
  settings.HOTJAR = siteId;
  const recorder = await openRecorder();
  const { firstScreen } = await import('@/lib/firstScreen');
  recorder.init();
  recorder.route('/home');
  await firstScreen.whenReady();
  await vi.dynamicImportSettled();
  expect(globalThis.hj).toBeUndefined();
});
