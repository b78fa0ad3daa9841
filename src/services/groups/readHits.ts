import { isMoneyLike, Money } from '@/lib/Money';
import type { SharingPostHit } from './SharingPostHit';

type RawHit = Partial<Omit<SharingPostHit, 'admin'>> & { admin?: Partial<SharingPostHit['admin']> };

const defaults = {
  frequency: 'monthly',
  totalAvailability: 0,
  tags: [],
  joiners: [],
  active: true,
} satisfies RawHit;

const defaultAdmin: SharingPostHit['admin'] = { userId: 0, adminName: '', adminSurname: '' };

function readHit(hit: RawHit): SharingPostHit | [] {
  const { sharingPostId, postTitle, monthlyPrice, feePrice } = hit;
  if (!sharingPostId || !postTitle || !isMoneyLike(monthlyPrice)) return [];
  return {
    ...defaults,
    ...hit,
    sharingPostId,
    postTitle,
    monthlyPrice,
    feePrice: isMoneyLike(feePrice) ? feePrice : Money.zero(monthlyPrice.currency),
    admin: { ...defaultAdmin, ...hit.admin },
  };
}

/** Reads search results. Groups without a title or a price are left out. */
export const readHits = (response: object | null | undefined): SharingPostHit[] =>
  Object.values(response ?? {}).flatMap(readHit);
