import { isMoneyLike, Money } from '@/lib/Money';
import type { SharingPostHit } from './SharingPostHit';

/** A group in the service's response. Any field can be missing. */
type BareHit = Partial<Omit<SharingPostHit, 'admin'>> & { admin?: Partial<SharingPostHit['admin']> };

const whatIsMissing = {
  frequency: 'monthly',
  totalAvailability: 0,
  tags: [],
  joiners: [],
  active: true,
} satisfies BareHit;

const nobody: SharingPostHit['admin'] = { userId: 0, adminName: '', adminSurname: '' };

function readHit(hit: BareHit): SharingPostHit | [] {
  const { sharingPostId, postTitle, monthlyPrice, feePrice } = hit;
  if (!sharingPostId || !postTitle || !isMoneyLike(monthlyPrice)) return [];
  return {
    ...whatIsMissing,
    ...hit,
    sharingPostId,
    postTitle,
    monthlyPrice,
    feePrice: isMoneyLike(feePrice) ? feePrice : Money.zero(monthlyPrice.currency),
    admin: { ...nobody, ...hit.admin },
  };
}

/** Reads search results. Groups without a title or a price are left out. */
export const readHits = (answer: object | null | undefined): SharingPostHit[] =>
  Object.values(answer ?? {}).flatMap(readHit);
