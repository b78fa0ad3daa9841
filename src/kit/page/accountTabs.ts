import { SettingsIcon } from '@/icons/SettingsIcon';
import { TrustIcon } from '@/icons/TrustIcon';
import { WalletIcon } from '@/icons/WalletIcon';

/** Pages of the user's account, in the order of their tabs on wide screens. The menus link to them, too. */
export const accountTabs = [
  { name: 'trust', page: '/account/trust', Icon: TrustIcon },
  { name: 'wallet', page: '/account/wallet', Icon: WalletIcon },
  { name: 'settings', page: '/account/settings', Icon: SettingsIcon },
] as const;

export type AccountTab = (typeof accountTabs)[number]['name'];
