import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { pendingSecondGroup } from '../../money/secondGroup.ts';
import { findPromoCode } from '../../promoCodes.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { FreeMonths } from '../../seeds/promotions.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';
import {
  canStartFreeMonths,
  FREE_MONTHS,
  FREE_MONTHS_TAG,
  FULL_DAYS,
  freeMonthAmount,
  redeemMonth,
  stageOf,
} from '../../world/freeMonths.ts';

function promotionResponse(promotion: FreeMonths) {
  const bannerStatus = stageOf(promotion);
  return {
    promoTag: FREE_MONTHS_TAG,
    status: bannerStatus,
    bannerStatus,
    days: bannerStatus === 'paused' ? promotion.fullDays : FULL_DAYS - promotion.fullDays,
    redeemCounter: FREE_MONTHS - promotion.redeemed,
    amount: freeMonthAmount(promotion),
    userPromotionId: promotion.id,
    termsLink: null,
  };
}

/** Promotion of one of the user's own groups. */
const ownPromotion = (account: Account, matches: (one: FreeMonths) => boolean): FreeMonths =>
  state.freeMonths.find((one) => matches(one) && findGroup(one.groupId).ownerId === account.id) ??
  refuse(404, 'PROMOTION_NOT_FOUND');

/** Promo codes, the offer for a second group, and the promotion "Free for you". */
export const promotions = new Hono<Env>()
  .get('/isValidPromoCode', (c) => {
    const promo = findPromoCode(c.req.query('promoCode'), c.req.query('marketCountry'));
    return promo
      ? c.json({ isValid: true, amount: promo.amount, promoCodeType: promo.promoCodeType })
      : c.json({ isValid: false });
  })

  .get('/cross_selling_promo/hasCrossSellingPromoInPending', signedIn, (c) => {
    const offer = pendingSecondGroup(c.var.account);
    return c.json(
      offer
        ? {
            promoTag: 'cross_selling_promo_joiner',
            status: 'PENDING',
            sharingPostId: offer.groupId,
            expirationDate: offer.expiresAt,
          }
        : {},
    );
  })

  .get('/promo/get_user_promo', signedIn, (c) => {
    const { account } = c.var;
    const tag = c.req.query('promo_tag') ?? '';
    const userPromotion = state.userPromotions[account.id]?.[tag];
    if (userPromotion || tag !== FREE_MONTHS_TAG) return c.json(userPromotion ?? {});
    const services = state.services.filter(({ canCreate }) => canCreate);
    const serviceGroupTag = Object.fromEntries(services.map((service, index) => [index, service.tag]));
    return c.json({
      activable: canStartFreeMonths(account),
      details: { redeemCount: FREE_MONTHS, serviceGroupTag },
    });
  })

  .get('/promo/isFree4everActivable', signedIn, (c) =>
    c.json({ isActivable: canStartFreeMonths(c.var.account), redeemCount: FREE_MONTHS }),
  )

  .get('/promo/get_post_promo', signedIn, (c) => {
    const groupId = Number(c.req.query('sharing_post_id'));
    const isOwner = findGroup(groupId).ownerId === c.var.account.id;
    const promotion = state.freeMonths.find((one) => one.groupId === groupId && !one.isHidden);
    return c.json(promotion && isOwner ? promotionResponse(promotion) : {});
  })

  .post('/promo/apply_promo_credit', signedIn, (c) => {
    const { user_promotion_id: id } = fieldsOf<{ user_promotion_id: number }>(c.var.body);
    const promotion = ownPromotion(c.var.account, (one) => one.id === id);
    redeemMonth(c.var.account, promotion);
    return emptyResponse(c);
  })

  .post('/promo/hideBanner/:groupId', signedIn, (c) => {
    ownPromotion(c.var.account, (one) => one.groupId === Number(c.req.param('groupId'))).isHidden = true;
    return emptyResponse(c);
  })

  .post('/promo/saveTracking', signedIn, (c) => {
    state.clicks.push({ accountId: c.var.account.id, click: c.var.body });
    return emptyResponse(c);
  });
