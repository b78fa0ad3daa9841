import { matchPath } from 'react-router';

export const groupIdIn = (pathname: string): string | undefined =>
  matchPath({ path: '/post/:postId', end: false }, pathname)?.params.postId;

/** Returns the landing page of a group invitation, or undefined for other links. */
export function invitationPath(pathname: string, search: string): string | undefined {
  const query = new URLSearchParams(search);
  const postId = groupIdIn(pathname);
  if (query.get('trk') !== 'inviter' || !postId || !query.get('token_referrer')) return undefined;
  query.delete('trk');
  query.set('postId', postId);
  return `/invite?${query}`;
}
