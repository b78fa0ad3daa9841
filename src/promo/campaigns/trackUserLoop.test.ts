import { expect, it } from 'vitest';
import { reportOf } from './trackUserLoop';

it.each([
  ['/post/42?trk=inviter&inviter=7', { inviter: ['7'] }, 42],
  ['/post/42/chat?trk=inviter&inviter=7', { inviter: ['7'] }, 42],
  ['/post/42?trk=postId&postId=9', { postId: ['9'] }, '9'],
  ['/?trk=a&trk=b&a=1&a=2', { a: ['1', '2'], b: [null] }, 0],
])('reports the tracking parameters of %s', (path, trackingData, postId) => {
  const url = `https://mivelo.test${path}`;
  expect(reportOf(url, 5, '')).toEqual({ trackingData, url, identifier: 5, referrer: '', postId });
});
