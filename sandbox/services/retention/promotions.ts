import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { money } from '../../money/money.ts';
import { findPromoCode } from '../../promoCodes.ts';
import { refuse } from '../../refuse.ts';
import type { Account } from '../../seeds/accounts.ts';
import type { FreeForEver } from '../../seeds/promotions.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { findGroup } from '../../world/find.ts';
import { canStartFreeForEver } from '../../world/freeForEver.ts';
import { freeSlots } from '../../world/standing.ts';

const FREE_FOR_EVER = 'free_4_ever';
/** For so many days a group must be full before Mivelo pays its owner's share. */
const FULL_DAYS = 30;
const FREE_MONTHS = 3;

function stageOf({ groupId, fullDays, redeemed, isBanned }: FreeForEver): string {
  if (isBanned) return 'banned';
  if (redeemed >= FREE_MONTHS) return 'expired';
  if (fullDays >= FULL_DAYS) return 'redeem';
  if (freeSlots(findGroup(groupId)) === 0) return fullDays ? 'progress' : 'group_complete';
  if (fullDays) return 'paused';
  const isAsked = state.memberships.some((one) => one.groupId === groupId && one.status === 'pending');
  return isAsked ? 'pending_requests' : 'group_not_complete';
}

function shown(promotion: FreeForEver) {
  const { price, fee, currency } = findGroup(promotion.groupId);
  const bannerStatus = stageOf(promotion);
  return {
    promoTag: FREE_FOR_EVER,
    status: bannerStatus,
    bannerStatus,
    days: bannerStatus === 'paused' ? promotion.fullDays : FULL_DAYS - promotion.fullDays,
    redeemCounter: FREE_MONTHS,
    amount: money(price + fee, currency),
    userPromotionId: promotion.id,
    termsLink: null,
  };
}

/** The promotion of a group of one's own. */
const ownPromotion = (account: Account, matches: (one: FreeForEver) => boolean): FreeForEver =>
  state.freeForEver.find((one) => matches(one) && findGroup(one.groupId).ownerId === account.id) ??
  refuse(404, 'PROMOTION_NOT_FOUND');

/** What Mivelo gives to owners of groups, and to who pays one after another. */
export const promotions = new Hono<Env>()
  .get('/isValidPromoCode', (c) => {
    const promo = findPromoCode(c.req.query('promoCode'));
    return promo
      ? c.json({ isValid: true, amount: promo.amount, promoCodeType: promo.promoCodeType })
      : c.json({ isValid: false });
  })

  .get('/cross_selling_promo/hasCrossSellingPromoInPending', signedIn, (c) =>
    c.json(state.userPromotions[c.var.account.id]?.cross_selling_promo_joiner ?? {}),
  )

  .get('/promo/get_user_promo', signedIn, (c) => {
    const { account } = c.var;
    const tag = c.req.query('promo_tag') ?? '';
    const arranged = state.userPromotions[account.id]?.[tag];
    if (arranged || tag !== FREE_FOR_EVER) return c.json(arranged ?? {});
    const services = state.services.filter(({ canCreate }) => canCreate);
    const serviceGroupTag = Object.fromEntries(services.map((service, index) => [index, service.tag]));
    return c.json({
      activable: canStartFreeForEver(account),
      details: { redeemCount: FREE_MONTHS, serviceGroupTag },
    });
  })

  .get('/promo/isFree4everActivable', signedIn, (c) =>
    c.json({ isActivable: canStartFreeForEver(c.var.account), redeemCount: FREE_MONTHS }),
  )

  .get('/promo/get_post_promo', signedIn, (c) => {
    const groupId = Number(c.req.query('sharing_post_id'));
    const isOwner = findGroup(groupId).ownerId === c.var.account.id;
    const promotion = state.freeForEver.find((one) => one.groupId === groupId && !one.isHidden);
    return c.json(promotion && isOwner ? shown(promotion) : {});
  })

  .post('/promo/apply_promo_credit', signedIn, (c) => {
    const { user_promotion_id: id } = fieldsOf<{ user_promotion_id: number }>(c.var.body);
    const promotion = ownPromotion(c.var.account, (one) => one.id === id);
    if (stageOf(promotion) !== 'redeem') refuse(409, 'PROMOTION_NOT_REDEEMABLE');
    promotion.redeemed += 1;
    promotion.fullDays = 0;
    return done(c);
  })

  .post('/promo/hideBanner/:groupId', signedIn, (c) => {
    ownPromotion(c.var.account, (one) => one.groupId === Number(c.req.param('groupId'))).isHidden = true;
    return done(c);
  })

  .post('/promo/saveTracking', signedIn, (c) => {
    state.clicks.push({ accountId: c.var.account.id, click: c.var.body });
    return done(c);
  });
