import { App as NativeApp } from '@capacitor/app';
import { useEffect, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { hasBackStep } from '@/device/backSteps';

const FIRST_SCREENS = ['/', '/v2/'];

/** The phone's back button closes what is open, leaves the app from a first screen, and else goes one step back. */
export function HardwareBackHandler() {
  const navigate = useNavigate();
  const { pathname } = useLocation();
  const current = useRef(pathname);
  current.current = pathname;

  useEffect(() => {
    const listener = NativeApp.addListener('backButton', ({ canGoBack }) => {
      const isFirst = !canGoBack || FIRST_SCREENS.includes(current.current);
      if (isFirst && !hasBackStep()) void NativeApp.exitApp();
      else navigate(-1);
    });
    return () => {
      void listener.then((handle) => handle.remove());
    };
  }, [navigate]);

  return null;
}
