import { isMoneyLike, Money } from '@/lib/Money';
import type { PostDetails, SharingPostDetail } from './Group';
import { readSlots } from './readSlots';

/** The group in the service's response. Any part can be missing. */
type BareGroup = { [Part in 'details' | 'admin' | 'me']?: Partial<SharingPostDetail[Part]> } & Pick<
  SharingPostDetail,
  'members' | 'promoTokensReservationId'
>;

const whatIsMissing = { title: '', frequency: 'monthly' } as const;
const outsider = { status: 'visitor' } as const;

/** Without the total price, the other prices are left out too, so that no screen shows a wrong price. */
function pricesOf({ priceWithFee, priceNoFee, fee }: Partial<PostDetails>) {
  if (!isMoneyLike(priceWithFee)) return { priceWithFee: undefined, priceNoFee: undefined, fee: undefined };
  const knownFee = isMoneyLike(fee) ? fee : Money.zero(priceWithFee.currency);
  const share = isMoneyLike(priceNoFee) ? priceNoFee : Money.subtract(priceWithFee, knownFee);
  return { priceWithFee, priceNoFee: share, fee: knownFee };
}

/** Reads a group and adds defaults for missing fields. Returns undefined if it has no id. */
export function readGroup(answer: BareGroup | null | undefined): SharingPostDetail | undefined {
  const { details, admin, me, members } = answer ?? {};
  if (!details?.id) return undefined;
  return {
    ...answer,
    details: { ...whatIsMissing, ...details, ...readSlots(details), ...pricesOf(details) },
    admin: { ...admin },
    me: { ...outsider, ...me },
    members: Object.values(members ?? {}).filter((member) => member.id),
  } as SharingPostDetail;
}
