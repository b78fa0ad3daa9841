import { StatusBar, Style } from '@capacitor/status-bar';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useLocation } from 'react-router';
import { pageOf } from '@/stores/pages';

/** The phone's status bar continues the colour of what stands below it: the white page or the violet header. */
export const StatusBarByRoute = observer(function StatusBarByRoute() {
  const page = pageOf(useLocation().pathname);
  const color = page?.isBare || page?.header ? '#FFFFFF' : '#EAE8FE';

  useEffect(() => {
    StatusBar.setStyle({ style: Style.Light }).catch(console.warn);
    StatusBar.setBackgroundColor({ color }).catch(console.warn);
  }, [color]);

  return null;
});
