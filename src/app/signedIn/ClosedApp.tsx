import { logoImage } from '@/icons/logoImage';
import { AppShellStore } from '@/stores/AppShellStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import './ClosedApp.css';

export interface ClosedAppProps {
  reason: 'Error.FeatureNotSupported' | 'Error.MustPayout';
}

/** Says why the app is closed to the user, wherever they want to go. */
export default function ClosedApp({ reason }: ClosedAppProps) {
  return (
    <main className="ClosedApp">
      <img src={logoImage} width="56" height="56" alt="" />
      <Text id={reason} />
      <Button title="HeaderClassic.avatarMenu.logout" outline onPress={AppShellStore.clearStorage} />
    </main>
  );
}
