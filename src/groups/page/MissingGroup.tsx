import { firstPlace } from '@/stores/firstPlace';
import { NavigationStore } from '@/stores/NavigationStore';
import { TextButton } from '@/ui/buttons/TextButton';
import { NotFound } from '@/ui/lists/NotFound';
import { Screen } from '@/ui/page/Screen';

/** In place of a group that is gone: links to it live on. */
export const MissingGroup = () => (
  <Screen wide>
    <NotFound message="Error.POST_NOT_FOUND" />
    <TextButton
      id="PostAcceptedCompleteModal.button"
      variant="contained"
      size="large"
      style={{ alignSelf: 'center' }}
      onPress={() => NavigationStore.stack(firstPlace())}
    />
  </Screen>
);
