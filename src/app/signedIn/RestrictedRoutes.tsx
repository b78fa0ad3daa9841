import { logoImage } from '@/icons/logoImage';
import { AppShellStore } from '@/stores/AppShellStore';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import './RestrictedRoutes.css';

interface RestrictedRoutesProps {
  reason: 'Error.FeatureNotSupported' | 'Error.MustPayout';
}

/** For somebody to whom the app is closed for now: says why, wherever they want to go. */
export const RestrictedRoutes = ({ reason }: RestrictedRoutesProps) => (
  <main className="RestrictedRoutes">
    <img src={logoImage} width="56" height="56" alt="" />
    <Text id={reason} />
    <Button title="HeaderClassic.avatarMenu.logout" outline onPress={AppShellStore.clearStorage} />
  </main>
);
