import { expect, it } from 'vitest';
import { storyIds } from '../../sandbox/seeds/storyIds';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { SharingsStore } from './SharingsStore';

const sandbox = useSandbox();

it('lists all accepted requests, and only groups with free slots for friends', async () => {
  await sandbox.signIn('member@mivelo.test');
  await SharingsStore.pending.getFirstPage();
  const findInLists = () =>
    [SharingsStore.accepted, SharingsStore.withFreeSlots].map((posts) =>
      [storyIds.toPay, storyIds.toConfirm].map((id) => posts.some(({ details }) => details.id === id)),
    );
  expect(findInLists()[0]).toEqual([true, true]);
  for (const group of sandbox.state.groups) group.totalSlots = 0;
  await SharingsStore.pending.refresh();
  expect(findInLists()).toEqual([
    [true, true],
    [false, false],
  ]);
});
