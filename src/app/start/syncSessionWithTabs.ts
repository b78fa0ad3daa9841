import { session } from '@/services/session';
import { settings } from '@/services/settings';
import { LandingStore } from '@/stores/LandingStore';
import { NavigationStore } from '@/stores/NavigationStore';

const SIGN_OUT_PAGES = /\/(logout|reset-password)$/;

/**
 * Handles a sign-in or sign-out in another tab, by opening the log-in or reloading the page. Otherwise the
 * data of the previous user would stay visible.
 */
export function syncSessionWithTabs(): void {
  session.onChangeElsewhere(() => {
    const wasSignedIn = Boolean(session.token);
    // Stores the open page. The same user returns there after signing in again, other users don't.
    if (wasSignedIn) LandingStore.onSessionExpired();
    // The log-in redirects to the page stored in `from`. Sign-out pages can't be reloaded, as they would end
    // the new session.
    if (wasSignedIn || NavigationStore.from || SIGN_OUT_PAGES.test(window.location.pathname)) {
      window.location.replace(`${settings.BASENAME}/login`);
    } else window.location.reload();
  });
}
