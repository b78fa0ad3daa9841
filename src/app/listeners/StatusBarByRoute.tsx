import { StatusBar, Style } from '@capacitor/status-bar';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { isHeaderless } from '@/ui/page/headerlessRoutes';

/** The phone's status bar continues the colour of what stands below it: the white page or the violet header. */
export function StatusBarByRoute() {
  const { pathname } = useLocation();
  const color = isHeaderless(pathname) ? '#FFFFFF' : '#EAE8FE';

  useEffect(() => {
    StatusBar.setStyle({ style: Style.Light }).catch(console.warn);
    StatusBar.setBackgroundColor({ color }).catch(console.warn);
  }, [color]);

  return null;
}
