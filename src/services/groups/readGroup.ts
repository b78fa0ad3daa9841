import { isMoneyLike, Money } from '@/lib/Money';
import type { PostDetails, SharingPostDetail } from './Group';
import { readSlots } from './readSlots';

type RawGroup = { [Part in 'details' | 'admin' | 'me']?: Partial<SharingPostDetail[Part]> } & Pick<
  SharingPostDetail,
  'members' | 'promoTokensReservationId'
>;

const defaultDetails = { title: '', frequency: 'monthly' } as const;
const defaultViewer = { status: 'visitor' } as const;

/** Without the total price, the other prices are left out too, so that no screen shows a wrong price. */
function pricesOf({ priceWithFee, priceNoFee, fee }: Partial<PostDetails>) {
  if (!isMoneyLike(priceWithFee)) return { priceWithFee: undefined, priceNoFee: undefined, fee: undefined };
  const knownFee = isMoneyLike(fee) ? fee : Money.zero(priceWithFee.currency);
  const share = isMoneyLike(priceNoFee) ? priceNoFee : Money.subtract(priceWithFee, knownFee);
  return { priceWithFee, priceNoFee: share, fee: knownFee };
}

/** Reads a group and adds defaults for missing fields. Returns undefined if it has no id. */
export function readGroup(response: RawGroup | null | undefined): SharingPostDetail | undefined {
  const { details, admin, me, members } = response ?? {};
  if (!details?.id) return undefined;
  return {
    ...response,
    details: { ...defaultDetails, ...details, ...readSlots(details), ...pricesOf(details) },
    admin: { ...admin },
    me: { ...defaultViewer, ...me },
    members: Object.values(members ?? {}).filter((member) => member.id),
  } as SharingPostDetail;
}
