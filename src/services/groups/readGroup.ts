import { isMoneyLike, Money } from '@/lib/Money';
import type { PostDetails, SharingPostDetail } from './Group';
import { readSlots } from './readSlots';

/** As the service sends it: any part may be missing. */
type BareGroup = { [Part in 'details' | 'admin' | 'me']?: Partial<SharingPostDetail[Part]> } & Pick<
  SharingPostDetail,
  'members' | 'promoTokensReservationId'
>;

const whatIsMissing = { title: '', frequency: 'monthly' } as const;
const outsider = { status: 'visitor' } as const;

/** What a share costs is known as a whole, or not at all: nobody pays a guess. */
function pricesOf({ priceWithFee, priceNoFee, fee }: Partial<PostDetails>) {
  if (!isMoneyLike(priceWithFee)) return { priceWithFee: undefined, priceNoFee: undefined, fee: undefined };
  const knownFee = isMoneyLike(fee) ? fee : Money.zero(priceWithFee.currency);
  const share = isMoneyLike(priceNoFee) ? priceNoFee : Money.subtract(priceWithFee, knownFee);
  return { priceWithFee, priceNoFee: share, fee: knownFee };
}

/** Without an id there is no group: undefined. Whatever else is missing, its members reach the rest. */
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
