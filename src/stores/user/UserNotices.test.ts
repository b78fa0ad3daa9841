import { Preferences } from '@capacitor/preferences';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { sleep } from '@/lib/sleep';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { ModalStore } from '../ModalStore';
import { UserStore } from '../UserStore';

const sandbox = useSandbox();

beforeEach(() => {
  UserStore.reset();
  ModalStore.reset();
});

describe('The migration of a group’s plan', () => {
  const opensFor = async (id: number) => {
    UserStore.set('user.id', id);
    UserStore.set('netflixMigrateOpen', false);
    await UserStore.checkNetflixMigration();
    await sleep(1200);
    return UserStore.netflixMigrateOpen;
  };

  it.each(['{}', 'damaged'])('opens by itself three times for each user, after %s', async (value) => {
    await Preferences.set({ key: 'netflix_migration', value });
    sandbox.state.groupsToMigrate[200101] = 41;
    await sandbox.signIn('owner@mivelo.test');
    const opened = [];
    for (const id of [1, 1, 1, 1, 2]) opened.push(await opensFor(id));
    expect(opened).toEqual([true, true, true, false, true]);
    expect(UserStore.netflixMigrateId).toBe(41);
  });

  it('stays closed where there is nothing to migrate', async () => {
    await sandbox.signIn('member@mivelo.test');
    expect(await opensFor(200102)).toBe(false);
  });
});

describe('The request to save a card', () => {
  it('opens for a member without one, once nothing else is open', async () => {
    sandbox.state.cards = {};
    await sandbox.signIn('member@mivelo.test');
    ModalStore.pending('version');
    await UserStore.checkIsJoinerAndHasNotCard();
    await sleep(1200);
    expect(ModalStore.isPending('creditCard')).toBe(false);
    ModalStore.idleAll();
    await vi.waitFor(() => expect(ModalStore.isPending('creditCard')).toBe(true), 3000);
  });

  it('spares whoever has one', async () => {
    await sandbox.signIn('member@mivelo.test');
    await UserStore.checkIsJoinerAndHasNotCard();
    await sleep(1500);
    expect(ModalStore.isEveryIdle).toBe(true);
  });
});

it('keeps the id by which the help desk finds its conversation again', async () => {
  await sandbox.signIn('owner@mivelo.test');
  await UserStore.saveFreshdeskId('desk-1');
  UserStore.reset();
  await UserStore.getNotificationUserInfo();
  expect(UserStore.restoreIdFreshdesk).toBe('desk-1');
});
