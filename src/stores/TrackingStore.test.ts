/*
 * Feeds link queries through the parser into TrackingStore and checks what survives in memory and
 * in the storage. Most tests save something, simulate a restart by resetting the store and loading
 * it again, and then read the getters derived from the record. The rest covers overlapping writes,
 * unreadable records and a storage that rejects writes.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { JsonStorage } from '@/device/jsonStorage';
import { sleep } from '@/lib/sleep';
import { useSandbox } from '../../sandbox/testing/useSandbox';
import { parseAttributionParams } from './attribution/parseAttributionParams';
import { TrackingStore } from './TrackingStore';
import { slowDownStorage } from './testing/slowDownStorage';

const REFERRAL = 'tag=viral_loop&channel=link&referrer_id=7';
const CAMPAIGN = 'utm_source=paper&utm_medium=ad';
const AFFILIATE = 'aff_click_id=c1&aff_provider=p1';

describe('TrackingStore', () => {
  useSandbox();

  /** Reloads the store from the storage. */
  const restart = async () => {
    TrackingStore.reset();
    return TrackingStore.fromStorage();
  };
  const openLink = (query: string) => TrackingStore.saveAttribution(parseAttributionParams(query));

  beforeEach(() => TrackingStore.reset());

  // The expected createdAt of 0 comes from the empty affiliate record: tracking strips the time
  // from referral and campaign, but merges the affiliate with its own. The promo code row has no
  // referrer_id, so it doesn't count as a referral.
  it.each([
    ['nothing', '', { ab: null }, false],
    ['a referral', REFERRAL, { tag: 'viral_loop', channel: 'link', referrerId: '7', createdAt: 0 }, true],
    ['a campaign', CAMPAIGN, { utmSource: 'paper', utmMedium: 'ad', createdAt: 0 }, false],
    ['a referral over a campaign', `${CAMPAIGN}&${REFERRAL}`, { referrerId: '7' }, true],
    ['an affiliate', AFFILIATE, { affClickId: 'c1', affProvider: 'p1' }, false],
    [
      'an affiliate beside a campaign',
      `${AFFILIATE}&${CAMPAIGN}`,
      { utmSource: 'paper', affClickId: 'c1' },
      false,
    ],
    ['a promo code', 'tag=t&channel=link&promo_code=GIFT', { promoCode: 'GIFT' }, false],
    ['an incomplete affiliate', 'aff_click_id=c1', { ab: null }, false],
    ['a tag of a test', 'ab=blue', { ab: expect.objectContaining({ ab: 'blue' }) }, false],
  ])('restores %s after a restart', async (_case, query, tracking, hasReferral) => {
    await openLink(query);
    await restart();
    expect(TrackingStore.tracking).toMatchObject(tracking);
    expect(TrackingStore.hasReferral).toBe(hasReferral);
    // toMatchObject ignores additional keys, so the absence of the campaign needs its own check.
    if (query.includes(REFERRAL)) expect(TrackingStore.tracking).not.toHaveProperty('utmSource');
  });

  it('counts only the latest link', async () => {
    await openLink(REFERRAL);
    // Both getters compare createdAt strictly. If the two links got the same time, neither would
    // count.
    await sleep(5);
    await openLink(CAMPAIGN);
    expect(TrackingStore.v2TrackingReferral).toEqual({});
    expect(TrackingStore.v2TrackingUtm).toEqual({ utmSource: 'paper', utmMedium: 'ad' });
  });

  it('keeps all values in memory after a sign-in, but only the campaign in the storage', async () => {
    await openLink(`${CAMPAIGN}&${REFERRAL}`);
    await TrackingStore.clearStorage();
    expect(TrackingStore.hasReferral).toBe(true);
    // A later save must not bring the referral back. replace loads the cleared record first, which
    // overwrites the referral in memory before everything is written again.
    await openLink('tab=1');
    await restart();
    expect(TrackingStore).toMatchObject({ promo: { source: 'paper' }, hasReferral: false, from: null });
  });

  it('keeps all values of concurrent writes', async () => {
    slowDownStorage();
    // Each save reads the whole record, changes it and writes it back. Without the queue,
    // overlapping saves would overwrite each other's fields.
    await Promise.all([
      openLink(CAMPAIGN),
      TrackingStore.save('from', '/post/12'),
      TrackingStore.fromStorage(),
      TrackingStore.save('skipOnBoarding', true),
    ]);
    await restart();
    expect(TrackingStore).toMatchObject({
      from: '/post/12',
      skipOnBoarding: true,
      utm: { utm_source: 'paper' },
      promo: { source: 'paper' },
    });
  });

  // In the last row, Object.assign skips null and 3, so utm and referral become { createdAt: 0 }.
  // The unknown name "keep" is never read.
  it.each([
    ['text', '"text"'],
    ['an incomplete record', '{"utm":'],
    ['fields of the wrong type', '{"utm":null,"referral":3,"keep":"gone","from":"/post/1"}'],
  ])('ignores %s in the storage', async (_case, stored) => {
    vi.spyOn(console, 'error').mockReturnValue();
    // Writes under the key that Capacitor's Preferences use in a browser, as JsonStorage is meant
    // for valid values.
    localStorage.setItem('CapacitorStorage.TrackingStore', stored);
    await TrackingStore.fromStorage();
    expect(TrackingStore.hasReferral).toBe(false);
    await openLink(CAMPAIGN);
    await restart();
    expect(TrackingStore.v2TrackingUtm).toMatchObject({ utmSource: 'paper' });
  });

  it('returns false when the storage is full', async () => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    vi.spyOn(JsonStorage, 'set').mockRejectedValue(new Error('full'));
    expect(await TrackingStore.save('from', '/post/12')).toBe(false);
    expect(log).toHaveBeenCalled();
  });
});
