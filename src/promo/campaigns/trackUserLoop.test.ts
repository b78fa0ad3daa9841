import { expect, it } from 'vitest';
import { FeedStore } from '@/groups/FeedStore';
import { useSandbox } from '../../../sandbox/testing/useSandbox';
import { reportOf } from './trackUserLoop';

useSandbox();

it.each([
  ['/post/42?trk=inviter&inviter=7', { inviter: ['7'] }, 42],
  ['/post/42/chat?trk=inviter&inviter=7', { inviter: ['7'] }, 42],
  ['/post/42?trk=postId&postId=9', { postId: ['9'] }, '9'],
  ['/?trk=a&trk=b&a=1&a=2', { a: ['1', '2'], b: [null] }, 0],
])('reports the tracking parameters of %s', async (path, trackingData, postId) => {
  const url = `https://mivelo.test${path}`;
  const report = reportOf(url, 5, '');
  expect(report).toEqual({ trackingData, url, identifier: 5, referrer: '', postId });
  expect(await FeedStore.setTrackUserLoop(report)).not.toBe(false);
});
