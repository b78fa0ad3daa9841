import { useState } from 'react';
import { isWide } from '@/kit/isWide';
import { lazyScreen } from '@/kit/lazyScreen';

const AccountSettings = lazyScreen(() => import('./wide/AccountSettings'));
const SettingsMenu = lazyScreen(() => import('./phone/SettingsMenu'));

/**
 * All settings on one page, or a menu of pages on phones. Rotating a tablet doesn't switch between the two.
 */
export function Settings() {
  const [isOnePage] = useState(isWide);
  return isOnePage ? <AccountSettings /> : <SettingsMenu />;
}
