import { SettingsIcon } from '@/icons/SettingsIcon';
import { TrustIcon } from '@/icons/TrustIcon';
import { WalletIcon } from '@/icons/WalletIcon';

/** The parts of the user's own account, in the order of their tabs on wide screens. The menus lead to all of them. */
export const accountTabs = [
  { name: 'trust', page: '/account/trust', Icon: TrustIcon },
  { name: 'wallet', page: '/account/wallet', Icon: WalletIcon },
  { name: 'settings', page: '/account/settings', Icon: SettingsIcon },
] as const;

export type AccountTab = (typeof accountTabs)[number]['name'];
