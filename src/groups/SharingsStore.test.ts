import { expect, it } from 'vitest';
import { storyIds } from '../../sandbox/seeds/storyIds';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { SharingsStore } from './SharingsStore';

const sandbox = useSandbox();

it('counts a share as to be paid, and the group as one for friends, until others have taken the last slot', async () => {
  await sandbox.signIn('member@mivelo.test');
  await SharingsStore.pending.getFirstPage();
  const known = () =>
    [SharingsStore.accepted, SharingsStore.withRoom].map((posts) =>
      posts.some(({ details }) => details.id === storyIds.toPay),
    );
  expect(known()).toEqual([true, true]);
  for (const group of sandbox.state.groups) if (group.id === storyIds.toPay) group.totalSlots = 0;
  await SharingsStore.pending.refresh();
  expect(known()).toEqual([false, false]);
  expect(SharingsStore._pending).toHaveLength(SharingsStore.pending.length);
});
