import { expect, it } from 'vitest';
import { DESKTOP, useVisit } from './visit';

const visit = useVisit();

/** A group of the owner with free slots. */
const GROUP = 400_110;

it('lets an owner accept a join request from its notification, and updates both users at once', async () => {
  const owner = visit.current;
  const visitor = await owner.newProfile(DESKTOP);
  await Promise.all([owner.openCase('notifications'), visitor.openCase('free-slots')]);
  await Promise.all([owner.waitForPush('owner@mivelo.test'), visitor.waitForPush('visitor@mivelo.test')]);

  await visitor.goTo(`/post/${GROUP}`);
  await visitor.press('Join the group');
  await visitor.page.getByRole('checkbox', { name: 'Family' }).check();
  await visitor.page.getByRole('checkbox').last().check();
  await visitor.press('Send the request');
  await owner.sees('Vera would like to join Dropbox');
  // Clicks on buttons that have just appeared are ignored.
  await owner.page.waitForTimeout(500);
  await owner.press('Accept');
  await visitor.press(/^You can join Dropbox/);
  await visitor.isAt('/feed/notifications');
  await visitor.press(/^You can join Dropbox/);
  await visitor.page.getByRole('button', { name: 'Go to payment' }).waitFor();
  await owner.isAt('/feed/notifications');
  expect(await owner.requests('/mv-network/network/sharingRequests/acceptSharingRequest')).toHaveLength(1);
}, 120_000);
