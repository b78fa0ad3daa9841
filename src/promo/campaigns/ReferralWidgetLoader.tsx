import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { LanguageStore } from '@/i18n/LanguageStore';
import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { withQuery } from '@/lib/urls';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { lazySettings } from '@/services/lazySettings';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from '@/stores/UserStore';

/** The widget reads further fields from the same settings. */
type Campaign = { camp?: string };

declare global {
  /** Global object of the third-party script. */
  var referralWidget:
    | { start: (campaign: Campaign, lead: { email: string | null; name: string | null }) => void }
    | undefined;
}

const DAY = 24 * 60 * 60 * 1000;
/** Users who signed up earlier don't see the campaign. */
const MAX_ACCOUNT_AGE_DAYS = 30;

const loadScript = loadOnce(() => injectScript({ src: lazySettings.REFERRAL_WIDGET_SCRIPT }));

/** Campaign settings in the current language. Empty unless the user is new and has no other promotion. */
function campaignForUser(): Campaign {
  const { configurations, user, hasPromoToken } = UserStore;
  const firstId = remoteSettings.number(configurations, 'frontEnd.upviral.fromId', 1) ?? 1;
  const days = Math.floor((Date.now() - Date.parse(user.createdAt ?? '')) / DAY);
  if (hasPromoToken !== false || (user.id ?? 0) < firstId || !(days <= MAX_ACCOUNT_AGE_DAYS)) return {};
  return (
    remoteSettings.json<Campaign>(configurations, `frontEnd.upviral.config.${LanguageStore.l}`, {}) ?? {}
  );
}

function startWidget(): void {
  const { email, name } = UserStore.user;
  globalThis.referralWidget?.start(campaignForUser(), { email, name });
}

/** Loads the third-party referral widget for users who haven't joined its campaign yet. */
const ReferralWidgetLoader = observer(function ReferralWidgetLoader() {
  const { camp } = campaignForUser();
  useEffect(() => {
    if (!camp || !lazySettings.REFERRAL_WIDGET_SCRIPT || !mayLoadOutsideScripts()) return undefined;
    let leaveQueue = () => {};
    let isShown = true;
    void retentionClient
      .get<unknown>(withQuery('/tokens/search', { promoName: 'upviral' }))
      .then((tokens) => {
        const isNew = !isError(tokens) && Array.isArray(tokens) && tokens.length === 0;
        if (isNew && isShown)
          leaveQueue = queuePrompt('referral widget', { prepare: loadScript, open: startWidget });
      });
    return () => {
      isShown = false;
      leaveQueue();
    };
  }, [camp]);
  return null;
});

export default ReferralWidgetLoader;
