import { App as NativeApp } from '@capacitor/app';
import { useEffect, useRef } from 'react';
import { useLocation, useNavigate } from 'react-router';

const FIRST_SCREENS = ['/', '/v2/'];

/** The phone's back button leaves the app from a first screen, and goes one step back from any other. */
export function HardwareBackHandler() {
  const navigate = useNavigate();
  const { pathname } = useLocation();
  const current = useRef(pathname);
  current.current = pathname;

  useEffect(() => {
    const listener = NativeApp.addListener('backButton', () => {
      if (FIRST_SCREENS.includes(current.current)) void NativeApp.exitApp();
      else navigate(-1);
    });
    return () => {
      void listener.then((handle) => handle.remove());
    };
  }, [navigate]);

  return null;
}
