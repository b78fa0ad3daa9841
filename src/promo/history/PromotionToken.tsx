import { observer } from 'mobx-react-lite';
import { runtimeKey } from '@/i18n/Texts';
import { GiftIcon } from '@/icons/GiftIcon';
import { MomentStore } from '@/kit/MomentStore';
import { PromoTag } from '@/services/groups/PromoToken';
import { Price } from '@/ui/text/Price';
import { Text } from '@/ui/text/Text';
import type { PromoTokenEntry } from './PromoTokenStore';
import './PromotionToken.css';

/** Promotions that give a free month. Their amount isn't shown. */
const WITHOUT_AMOUNT = ['auto_promo', PromoTag.FREE_MONTHS];
const REDEEMED_STATUSES = ['used', 'redeemed', 'redeem'];

const EventDate = observer(function EventDate({
  name,
  date,
}: {
  name: 'createdAt' | 'deletedAt' | 'redeemedAt';
  date?: string | null;
}) {
  if (!date) return null;
  return (
    <time dateTime={date}>
      <Text id={`PromotionToken.${name}`} inject={[MomentStore.e(date).format('DD MMM YYYY')]} />
    </time>
  );
});

export const PromotionToken = observer(function PromotionToken(token: PromoTokenEntry) {
  const { promoTag, amount, status, createdAt, deletedAt, updateAt, referrerFullName } = token;
  const hasFailed = status === 'refund_failed';
  return (
    <article className="PromotionToken">
      <GiftIcon className="PromotionToken--icon" />
      <div className="PromotionToken--texts">
        <b>
          <Text id={runtimeKey(`PromotionToken.promo.${promoTag}`)} value={promoTag} />
        </b>
        <Text id={runtimeKey(`PromotionToken.status.${status}`)} value={status} />
        {referrerFullName && <Text id="PromotionToken.receivedFrom" inject={[referrerFullName]} />}
      </div>
      <div className="PromotionToken--amount">
        {amount && !WITHOUT_AMOUNT.includes(promoTag) && (
          <span className="PromotionToken--price" data-failed={hasFailed || undefined}>
            <Price value={amount} />
          </span>
        )}
        <EventDate name="createdAt" date={createdAt} />
        <EventDate name="deletedAt" date={deletedAt} />
        {REDEEMED_STATUSES.includes(status) && <EventDate name="redeemedAt" date={updateAt} />}
      </div>
    </article>
  );
});
