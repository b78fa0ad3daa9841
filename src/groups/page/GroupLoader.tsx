import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { homeEntryRoute } from '@/stores/homeRoute';
import { NavigationStore } from '@/stores/NavigationStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';
import { useOpenGroup } from './useOpenGroup';

/** Shown for links to groups that don't exist any more. */
const MissingGroup = () => (
  <Screen wide>
    <NotFound message="Error.POST_NOT_FOUND" />
    <TextButton
      id="PostAcceptedCompleteModal.button"
      variant="contained"
      size="large"
      style={{ alignSelf: 'center' }}
      onPress={() => NavigationStore.stack(homeEntryRoute())}
    />
  </Screen>
);

/** Loads the group with this `id`, and renders `show` once `PostStore` contains it. */
export const GroupLoader = observer(function GroupLoader({
  id,
  show,
}: {
  id: string;
  show: () => ReactNode;
}) {
  const { isLoaded, failure, retry } = useOpenGroup(id);
  if (Object(failure).status === 404) return <MissingGroup />;
  return isLoaded ? show() : <Screen wide isLoading failure={failure} onRetry={retry} />;
});
