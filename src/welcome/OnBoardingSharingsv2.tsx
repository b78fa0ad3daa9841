import { useCallback, useEffect, useState } from 'react';
import { Translate } from '@/i18n/Translate';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { dispatchPixel } from '@/services/pixel';
import { finishWelcome } from '@/stores/finishWelcome';
import { NavigationStore } from '@/stores/NavigationStore';
import { UserStore } from '@/stores/UserStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { ChoiceCards } from '@/ui/page/ChoiceCards';
import { OnBoardLayout } from '@/ui/page/OnBoardLayout';

const choices = {
  join: {
    title: 'OnBoardSharing.joinGroup',
    description: 'OnBoardSharing.joinGroupDescription',
    button: 'OnBoardSharing.join',
    onPress: () => dispatchPixel('click-app-welcome-join-group-button'),
  },
  create: {
    title: 'OnBoardSharing.shareSubscription',
    description: 'OnBoardSharing.shareSubscriptionDescription',
    button: 'OnBoardSharing.create',
    onPress: () => dispatchPixel('click-app-welcome-create-button'),
  },
} as const;

/** Completes the welcome. The app then opens the page that the user came for. */
function CompleteWelcome() {
  const [hasFailed, setFailed] = useState(false);
  const complete = useCallback(async () => setFailed(!(await finishWelcome())), []);
  useEffect(() => {
    void complete();
  }, [complete]);
  return hasFailed ? <ConnectionError isPage onPress={complete} /> : <TopProgressBar />;
}

/** Last step of the welcome: opens the page that the user came for, or offers to join or create a group. */
export default function OnBoardingSharingsv2() {
  const [hasTargetPage] = useState(() => NavigationStore.isFromPresent);
  useEffect(() => {
    UserStore.updateOnBoarding('first_choice');
  }, []);

  if (hasTargetPage) return <CompleteWelcome />;
  return (
    <OnBoardLayout noButton title={<Translate name="OnBoardSharing.title" />}>
      <ChoiceCards choices={choices} />
    </OnBoardLayout>
  );
}
