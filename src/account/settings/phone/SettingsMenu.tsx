import { BrokenHeartIcon } from '@/icons/BrokenHeartIcon';
import { GlobeIcon } from '@/icons/GlobeIcon';
import { InfoIcon } from '@/icons/InfoIcon';
import { LockIcon } from '@/icons/LockIcon';
import { NotificationsIcon } from '@/icons/NotificationsIcon';
import { ShieldIcon } from '@/icons/ShieldIcon';
import { Screen } from '@/ui/page/Screen';
import { showDeleteAccountDialog } from '../../leaving/deleteAccount';
import { SettingsRows } from '../SettingsRows';

const SettingsMenu = () => (
  <Screen>
    <SettingsRows
      rows={[
        { name: 'Settings.notifications', Icon: NotificationsIcon, to: '/account/notifications' },
        { name: 'Settings.security', Icon: ShieldIcon, to: '/account/security' },
        { name: 'Settings.privacy', Icon: LockIcon, to: '/account/privacy' },
        { name: 'Settings.language', Icon: GlobeIcon, to: '/account/language' },
        { name: 'Settings.info', Icon: InfoIcon, to: '/account/info' },
        { name: 'Settings.close', Icon: BrokenHeartIcon, onPress: showDeleteAccountDialog },
      ]}
    />
  </Screen>
);

export default SettingsMenu;
