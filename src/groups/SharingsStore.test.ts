import { expect, it } from 'vitest';
import { storyIds } from '../../sandbox/seeds/storyIds';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { findGroup } from '../../sandbox/world/find';
import { freeSlots } from '../../sandbox/world/standing';
import { SharingsStore } from './SharingsStore';

const sandbox = useSandbox();

it('lists all accepted requests, and only groups with free slots for friends', async () => {
  await sandbox.signIn('member@mivelo.test');
  const ids = [storyIds.toPay, storyIds.toConfirm];
  const findInLists = async (slots: number) => {
    for (const group of ids.map(findGroup)) group.totalSlots += slots - freeSlots(group);
    await SharingsStore.pending.refresh();
    return [SharingsStore.accepted, SharingsStore.withFreeSlots].map((posts) =>
      ids.map((id) => posts.some(({ details }) => details.id === id)),
    );
  };
  const all = [true, true];
  expect(await findInLists(2)).toEqual([all, all]);
  // The last slot is for the user, but a payment that the bank has to confirm already occupies one.
  expect(await findInLists(1)).toEqual([all, [false, true]]);
  expect(await findInLists(0)).toEqual([all, [false, false]]);
});
