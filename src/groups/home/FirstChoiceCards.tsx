import { useEffect } from 'react';
import { lazySettings } from '@/services/lazySettings';
import { UserStore } from '@/stores/UserStore';
import { ChoiceCards } from '@/ui/page/ChoiceCards';

const choices = {
  join: {
    title: 'OnBoarding.Share.joinTitle',
    description: 'OnBoarding.Share.joinDescription',
    button: 'OnBoarding.Share.joinButton',
    film: lazySettings.JOINER_GUIDE_VIDEO,
  },
  create: {
    title: 'OnBoarding.Share.createTitle',
    description: 'OnBoarding.Share.createDescription',
    button: 'OnBoarding.Share.createButton',
    film: lazySettings.ADMIN_GUIDE_VIDEO,
  },
} as const;

/** Empty state of the contacts' groups: join or create a group. */
export function FirstChoiceCards() {
  useEffect(() => {
    UserStore.updateOnBoarding('first_choice');
  }, []);
  return <ChoiceCards choices={choices} />;
}
