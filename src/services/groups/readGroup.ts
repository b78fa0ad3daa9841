import { isMoneyLike, Money } from '@/lib/Money';
import type { SharingPostDetail } from './Group';

/** As the service sends it: any part may be missing. */
type BareGroup = { [Part in 'details' | 'admin' | 'me']?: Partial<SharingPostDetail[Part]> } & Pick<
  SharingPostDetail,
  'members' | 'promoTokensReservationId'
>;

const whatIsMissing = { frequency: 'monthly', totalSlots: 0 } as const;
const outsider = { status: 'visitor' } as const;

/** A group of which nobody can say what it is or costs can't be shown: undefined. */
export function readGroup(answer: BareGroup | null | undefined): SharingPostDetail | undefined {
  const { details, admin, me, members } = answer ?? {};
  const { id, title, priceWithFee } = details ?? {};
  if (!id || !title || !isMoneyLike(priceWithFee)) return undefined;
  const fee = isMoneyLike(details?.fee) ? details.fee : Money.zero(priceWithFee.currency);
  const priceNoFee = isMoneyLike(details?.priceNoFee)
    ? details.priceNoFee
    : Money.subtract(priceWithFee, fee);
  return {
    ...answer,
    details: { ...whatIsMissing, ...details, id, title, priceWithFee, priceNoFee, fee },
    admin: { ...admin },
    me: { ...outsider, ...me },
    members: Object.values(members ?? {}).filter((member) => member.id),
  } as SharingPostDetail;
}
