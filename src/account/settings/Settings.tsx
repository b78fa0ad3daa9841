import { useState } from 'react';
import { isWide } from '@/kit/isWide';
import { lazyScreen } from '@/kit/lazyScreen';

const AccountSettings = lazyScreen(() => import('./wide/AccountSettings'));
const SettingsMenu = lazyScreen(() => import('./phone/SettingsMenu'));

/** All settings on one page, or a menu of pages on phones. The choice stays when a tablet is rotated. */
export function Settings() {
  const [isOnePage] = useState(isWide);
  return isOnePage ? <AccountSettings /> : <SettingsMenu />;
}
