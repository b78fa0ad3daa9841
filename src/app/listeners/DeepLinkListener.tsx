import { App as NativeApp, type URLOpenListenerEvent } from '@capacitor/app';
import { useEffect, useEffectEvent } from 'react';
import { useNavigate } from 'react-router';
import { ownPath } from '@/lib/address';
import { parseUrl } from '@/lib/parseUrl';
import { followIncomingLink } from '@/stores/confirmDiscard';
import { linkSecrets } from '@/stores/linkSecrets';
import { ToastStore } from '@/stores/ToastStore';
import { invitationAt } from '../start/invitationAt';

/** The place inside the app that a link of the phone names; its scheme and host only brought it here. */
export function pathOfLink(link: string): string | undefined {
  // Some links arrive with their "&" written as an HTML entity.
  const url = parseUrl(link.replaceAll('amp;', ''));
  if (!url) return undefined;
  const { pathname, search, hash } = url;
  // Guests have no group pages, and would see nothing of the friend who invites them.
  return ownPath(invitationAt(pathname, search) ?? pathname + search + hash);
}

export function DeepLinkListener() {
  const navigate = useNavigate();

  const open = useEffectEvent(({ url }: URLOpenListenerEvent) => {
    const path = pathOfLink(url);
    if (!path) return;
    // The query may hold tokens, so the log gets the path alone.
    console.info('appUrlOpen', path.split(/[?#]/)[0]);
    followIncomingLink(() => {
      ToastStore.unmute();
      navigate(linkSecrets.hide(path));
    });
  });

  useEffect(() => {
    const listener = NativeApp.addListener('appUrlOpen', open);
    return () => {
      void listener.then((handle) => handle.remove());
    };
  }, []);

  return null;
}
