import { observer } from 'mobx-react-lite';
import { failureKind } from '@/services/AppError';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { ProfileViewStore } from './ProfileViewStore';

/** Loading and error states of the profile pages. Links may lead to deleted users. */
export const MissingProfile = observer(function MissingProfile({ id, wide }: { id: string; wide?: boolean }) {
  const { status, failure } = ProfileViewStore;
  const hasFailed = status.profile === 'ERROR';
  if (hasFailed && failureKind(failure) === 'refused')
    return (
      <Screen wide={wide}>
        <NotFound message="Profile.gone" />
      </Screen>
    );
  const load = () => ProfileViewStore.getProfileFunc(id);
  return <Screen wide={wide} isLoading failure={hasFailed && failure} onRetry={load} />;
});
