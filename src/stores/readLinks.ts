import { matchPath } from 'react-router';
import { InstallReferrer } from '@/device/installReferrer';
import { JsonStorage } from '@/device/jsonStorage';
import { JobQueue } from '@/lib/JobQueue';
import { session } from '@/services/session';
import { AppShellStore } from './AppShellStore';
import { isReferrerValid } from './attribution/isReferrerValid';
import { JOIN_REQUESTS, landingOf } from './attribution/landing';
import { parseAttributionParams } from './attribution/parseAttributionParams';
import { leaveApp } from './leaveApp';
import { NavigationStore } from './NavigationStore';
import { TrackingStore } from './TrackingStore';

const REFERRER_USED = 'InstallReferrer.usedOnce';

/** An address that opens the app is read to its end before the next one. */
const readings = new JobQueue();

/** The query of the address that led to the installation of the app. */
async function getInstallReferrerQuery(): Promise<string> {
  const { referrerUrl } = await InstallReferrer.getReferrerDetails();
  if (!referrerUrl) return '';
  try {
    return new URL(decodeURIComponent(referrerUrl)).search;
  } catch {
    console.error(`the install referrer "${referrerUrl}" is not a proper url`);
    return '';
  }
}

async function readInstallReferrerOnce(): Promise<void> {
  try {
    const wasUsed = await JsonStorage.get(REFERRER_USED).catch(() => false);
    if (wasUsed === true) return;
    await TrackingStore.keepAttribution(parseAttributionParams(await getInstallReferrerQuery()));
    await JsonStorage.set(REFERRER_USED, true);
  } catch (failure) {
    console.error('The install referrer could not be read', failure);
  }
}

/** Keeps what the query says about where the user came from, and goes where it leads. Gives the screen it opened. */
async function readParams(search: string): Promise<string | undefined> {
  // Some links arrive with their "&" written as an HTML entity.
  const query = search.replaceAll('amp;', '');
  if (!query) return undefined;
  const record = parseAttributionParams(query);
  // A join request is a matter between members and says nothing about where the user came from.
  if (!record.sharingRequestId) await TrackingStore.keepAttribution(record);
  const { open, leave } = await landingOf(record, isReferrerValid);
  AppShellStore.set('params', record);
  if (leave) leaveApp(leave);
  if (!open) return undefined;
  return NavigationStore.stack(open, open === JOIN_REQUESTS ? { ...record } : undefined) ? open : undefined;
}

/** Turns a link that invites to a group into its landing. Any other path is to return to after signing in. */
function getInviteLink(path: string, search: string): void {
  const query = new URLSearchParams(search);
  const { postId } = matchPath({ path: '/post/:postId', end: false }, path)?.params ?? {};
  if (query.get('trk') !== 'inviter' || !postId || !query.get('token_referrer')) {
    NavigationStore.setFrom(path);
    return;
  }
  query.delete('trk');
  query.set('postId', postId);
  NavigationStore.redirect(`/invite?${query}`);
}

/** Reads the address that opened the app. A guest may meanwhile be on another screen. */
export function readStartAddress(address: string): Promise<void> {
  return readings.add(async () => {
    const { pathname, search } = new URL(address, window.location.origin);
    await TrackingStore.fromStorage();
    await readInstallReferrerOnce();
    const opened = await readParams(search);
    if (!opened) getInviteLink(pathname, search);
    // The join requests open once more after signing in, with the record that they need.
    else if (opened !== JOIN_REQUESTS) NavigationStore.setFrom(opened);
  });
}

/** A guest goes on to a link that another app has opened, once signed in. */
export function keepLink(path: string): Promise<void> {
  return readings.add(() => {
    if (!session.token) NavigationStore.setFrom(new URL(path, window.location.origin).pathname);
  });
}

/** Reads an address that was opened later, as by a deep link. */
export function readPushedAddress(search: string): Promise<unknown> {
  return readings.add(() => readParams(search));
}
