import { matchPath } from 'react-router';
import { runtimeKey, type TextKey } from '@/i18n/Texts';

/** The first pattern that an address begins with names its page; ":route" is the end of the text's key. */
const titles: [pattern: string, key: string][] = [
  ['/account/:route', 'NewHeader.account.'],
  ['/social/:route', 'NewHeader.social.'],
  ['/social', 'NewHeader.social.title'],
  ['/referral/activated', 'NewHeader.referral.activated'],
  ['/referral', 'NewHeader.referral.title'],
  ['/payment-history', 'NewHeader.payment-history'],
  ['/promo-history', 'NewHeader.promo-history'],
  ['/credit-card', 'NewHeader.credit-card'],
  ['/faqs', 'NewHeader.support'],
  ['/profile/:id', 'NewHeader.profile'],
  ['/feed', 'NewHeader.feed'],
  ['/migration', 'NewHeader.migration'],
  ['/rules', 'NewHeader.rules'],
];

/** The text that names the page of an address. Not every page has one. */
export function titleOf(pathname: string): TextKey | undefined {
  for (const [path, key] of titles) {
    const match = matchPath({ path, end: false }, pathname);
    if (match) return runtimeKey(key + (match.params.route ?? ''));
  }
  return undefined;
}
