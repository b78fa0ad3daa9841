import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { LanguageStore } from '@/i18n/LanguageStore';
import { withQuery } from '@/lib/address';
import { injectScript } from '@/lib/injectScript';
import { loadOnce } from '@/lib/loadOnce';
import { isError } from '@/services/AppError';
import { retentionClient } from '@/services/clients';
import { lazySettings } from '@/services/lazySettings';
import { remoteSettings } from '@/services/remoteSettings';
import { UserStore } from '@/stores/UserStore';

/** Only the service itself reads the rest. */
type Campaign = { camp?: string };

declare global {
  /** What the script of the outside service offers. */
  var referralWidget:
    | { start: (campaign: Campaign, lead: { email: string | null; name: string | null }) => void }
    | undefined;
}

const DAY = 24 * 60 * 60 * 1000;
/** Whoever has been here longer isn't asked any more. */
const NEW_FOR_DAYS = 30;

const loadScript = loadOnce(() => injectScript({ src: lazySettings.REFERRAL_WIDGET_SCRIPT }));

/** The campaign in the language on screen, for new people who don't hold another promotion. */
function campaignForUser(): Campaign {
  const { configurations, user, hasPromoToken } = UserStore;
  const firstId = remoteSettings.number(configurations, 'frontEnd.upviral.fromId', 1) ?? 1;
  const days = Math.floor((Date.now() - Date.parse(user.createdAt ?? '')) / DAY);
  if (hasPromoToken !== false || (user.id ?? 0) < firstId || !(days <= NEW_FOR_DAYS)) return {};
  return (
    remoteSettings.json<Campaign>(configurations, `frontEnd.upviral.config.${LanguageStore.l}`, {}) ?? {}
  );
}

function start(): void {
  const { email, name } = UserStore.user;
  globalThis.referralWidget?.start(campaignForUser(), { email, name });
}

/** Starts the widget of the outside service for who hasn't taken part in its campaign yet. */
const ReferralWidgetLoader = observer(function ReferralWidgetLoader() {
  const { camp } = campaignForUser();
  useEffect(() => {
    if (!camp || !lazySettings.REFERRAL_WIDGET_SCRIPT || !mayLoadOutsideScripts()) return undefined;
    let leave = () => {};
    let isShown = true;
    void retentionClient
      .get<unknown>(withQuery('/tokens/search', { promoName: 'upviral' }))
      .then((tokens) => {
        const isNew = !isError(tokens) && Array.isArray(tokens) && tokens.length === 0;
        if (isNew && isShown) leave = queuePrompt('referral widget', { prepare: loadScript, open: start });
      });
    return () => {
      isShown = false;
      leave();
    };
  }, [camp]);
  return null;
});

export default ReferralWidgetLoader;
