import { logoImage } from '@/icons/logoImage';
import { AppShellStore } from '@/stores/AppShellStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import './ClosedApp.css';

export interface ClosedAppProps {
  reason: 'Error.FeatureNotSupported' | 'Error.MustPayout';
}

/** Full-page message for users who can't even open the wallet. */
export default function ClosedApp({ reason }: ClosedAppProps) {
  return (
    <main className="ClosedApp">
      <img src={logoImage} width="56" height="56" alt="" />
      <Text id={reason} />
      <Button title="HeaderClassic.avatarMenu.logout" outline onPress={AppShellStore.clearStorage} />
    </main>
  );
}
