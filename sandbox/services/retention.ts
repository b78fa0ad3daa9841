import { Hono } from 'hono';
import { done, type Env } from '../env.ts';
import { findPromoCode } from '../promoCodes.ts';
import type { PromoToken } from '../seeds/promotions.ts';
import { signedIn } from '../signedIn.ts';
import { state } from '../state.ts';

function tokensOf(accountId: number, payment?: PromoToken['discountFor']): Omit<PromoToken, 'accountId'>[] {
  return state.promoTokens
    .filter((one) => one.accountId === accountId && one.active)
    .filter(({ discountFor }) => !payment || discountFor === payment || discountFor === 'ALL')
    .map(({ accountId: _owner, ...token }) => token);
}

/** Promotions, referrals and where users come from. */
export const retention = new Hono<Env>()
  .get('/isValidPromoCode', (c) => {
    const promo = findPromoCode(c.req.query('promoCode'));
    return promo
      ? c.json({ isValid: true, amount: promo.amount, promoCodeType: promo.promoCodeType })
      : c.json({ isValid: false });
  })

  .get('/referral_promo/isReferrerIdValid/:id', (c) =>
    c.json(state.accounts.some(({ id }) => String(id) === c.req.param('id'))),
  )

  .get('/redirectToFreeSharingPost/:inviteId/:sourceSystem', (c) => {
    const postId = state.freeInvites[c.req.param('inviteId')];
    return c.redirect(postId ? `/post/${postId}` : '/');
  })

  .get('/hasPromoTokenToUse', signedIn, (c) => c.json(tokensOf(c.var.account.id)[0] ?? { active: false }))

  .get('/tokens/getPromoTokensForFirstPayment', signedIn, (c) =>
    c.json(tokensOf(c.var.account.id, 'FIRST_PAYMENT')),
  )

  .get('/tokens/getPromoTokensForRenew', signedIn, (c) => c.json(tokensOf(c.var.account.id, 'RENEW')))

  .get('/cross_selling_promo/hasCrossSellingPromoInPending', signedIn, (c) =>
    c.json(state.userPromotions[c.var.account.id]?.cross_selling_promo_joiner ?? {}),
  )

  .get('/promo/get_user_promo', signedIn, (c) =>
    c.json(state.userPromotions[c.var.account.id]?.[c.req.query('promo_tag') ?? ''] ?? {}),
  )

  .post('/setUserUtmPromoSource', signedIn, (c) => {
    state.campaigns.push({ accountId: c.var.account.id, campaign: c.var.body });
    return done(c);
  });
