import { type BackButtonListenerEvent, App as NativeApp } from '@capacitor/app';
import { useEffect, useEffectEvent } from 'react';
import { useLocation } from 'react-router';
import { hasBackHandler } from '@/device/backHandlers';

const FIRST_SCREENS = ['/', '/v2/'];

/** The phone's back button closes what is open, leaves the app from a first screen, and else goes one step back. */
export function HardwareBackHandler() {
  const { pathname } = useLocation();

  const goBack = useEffectEvent(({ canGoBack }: BackButtonListenerEvent) => {
    const isFirst = !canGoBack || FIRST_SCREENS.includes(pathname);
    if (isFirst && !hasBackHandler()) void NativeApp.exitApp();
    // The router's own way back would leave the page with all that is open on it.
    else window.history.go(-1);
  });

  useEffect(() => {
    const listener = NativeApp.addListener('backButton', goBack);
    return () => {
      void listener.then((handle) => handle.remove());
    };
  }, []);

  return null;
}
