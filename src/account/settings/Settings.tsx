import { useState } from 'react';
import { isWide } from '@/kit/isWide';
import { lazyScreen } from '@/kit/lazyScreen';

const AccountSettings = lazyScreen(() => import('./wide/AccountSettings'));
const SettingsMenu = lazyScreen(() => import('./phone/SettingsMenu'));

/** One page, or on phones a menu of pages. Who turns a tablet stays where they are. */
export function Settings() {
  const [isOnePage] = useState(isWide);
  return isOnePage ? <AccountSettings /> : <SettingsMenu />;
}
