import type { Location } from 'react-router';
import { JsonStorage } from '@/device/jsonStorage';
import { isNative } from '@/device/platform';
import { trackIdle } from '@/device/trackIdle';
import { JobQueue } from '@/lib/JobQueue';
import { urlPath } from '@/lib/urls';
import { AppShellStore } from '@/stores/AppShellStore';
import type { AttributionRecord } from '@/stores/attribution/AttributionRecord';
import { hasAppParameters } from '@/stores/attribution/linkParameters';
import { parseAttributionParams } from '@/stores/attribution/parseAttributionParams';
import { LandingStore } from '@/stores/LandingStore';
import { linkSecrets } from '@/stores/linkSecrets';
import { NavigationStore } from '@/stores/NavigationStore';
import { openExternal } from '@/stores/openExternal';
import { TrackingStore } from '@/stores/TrackingStore';
import { groupIdIn, invitationPath } from './invitationPath';

const REFERRER_USED = 'InstallReferrer.usedOnce';

/** Stores the attribution of several links in the order in which they were opened. */
const storeQueue = new JobQueue();

async function readInstallReferrerOnce(): Promise<void> {
  if (!isNative()) return;
  try {
    const wasUsed = await JsonStorage.get(REFERRER_USED).catch(() => false);
    if (wasUsed === true) return;
    const { readInstallReferrer } = await import('@/device/installReferrer');
    await TrackingStore.saveAttribution(parseAttributionParams(await readInstallReferrer()));
    await JsonStorage.set(REFERRER_USED, true);
  } catch (failure) {
    console.error('The install referrer could not be read', failure);
  }
}

/** Opens the page to which a link leads, unless the user has interacted with the app meanwhile. */
async function openLandingPage(
  record: AttributionRecord,
  query: string,
  whenStored: Promise<unknown>,
): Promise<void> {
  const isIdle = trackIdle();
  // Lazy-loaded, as few users open such a link.
  const { landingOf } = await import('@/stores/attribution/landing');
  const { open: landingPath, leave: externalUrl } = await landingOf(record);
  if (!isIdle()) return;
  if (externalUrl) {
    await whenStored;
    openExternal(externalUrl);
    return;
  }
  if (record.sharingRequestId) NavigationStore.set('params', { ...record });
  // The sign-up form is prefilled from the query.
  if (landingPath && landingPath !== NavigationStore.route) {
    NavigationStore.redirect(landingPath === '/sign-up' ? landingPath + query : landingPath);
  }
}

async function readParams(pathname: string, query: string): Promise<void> {
  if (!hasAppParameters(query)) return;
  const record = parseAttributionParams(query);
  const { post, ...params } = record;
  AppShellStore.set('params', params);
  if (post.token) {
    const groupId = groupIdIn(pathname) ?? new URLSearchParams(query).get('postId');
    LandingStore.invite(groupId ? urlPath`/post/${groupId}` : '', post);
  }
  // Links to join requests contain no attribution.
  const whenStored = storeQueue.add(
    async () => !record.sharingRequestId && TrackingStore.saveAttribution(record),
  );
  await Promise.all([openLandingPage(record, query, whenStored), whenStored]);
}

export async function readStartUrl(startUrl: string): Promise<void> {
  const url = new URL(startUrl, window.location.origin);
  const { pathname } = url;
  const search = linkSecrets.takeQuery(url);
  const invitation = invitationPath(pathname, search);
  if (invitation) NavigationStore.redirect(invitation);
  void storeQueue.add(async () => {
    await TrackingStore.fromStorage();
    await readInstallReferrerOnce();
  });
  await readParams(pathname, search);
}

/** Handles an address that is opened later, for example by a deep link. */
export const readPushedUrl = (location: Location): Promise<void> =>
  readParams(location.pathname, linkSecrets.takeQuery(location));
