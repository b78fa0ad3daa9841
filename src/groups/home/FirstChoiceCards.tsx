import { useEffect } from 'react';
import { laterSettings } from '@/services/laterSettings';
import { UserStore } from '@/stores/UserStore';
import { ChoiceCards } from '@/ui/page/ChoiceCards';

const choices = {
  join: {
    title: 'OnBoarding.Share.joinTitle',
    description: 'OnBoarding.Share.joinDescription',
    button: 'OnBoarding.Share.joinButton',
    film: laterSettings.JOINER_GUIDE_VIDEO,
  },
  create: {
    title: 'OnBoarding.Share.createTitle',
    description: 'OnBoarding.Share.createDescription',
    button: 'OnBoarding.Share.createButton',
    film: laterSettings.ADMIN_GUIDE_VIDEO,
  },
} as const;

/** For who has no contacts with groups yet: what one can do here. */
export function FirstChoiceCards() {
  useEffect(() => {
    UserStore.updateOnBoarding('first_choice');
  }, []);
  return <ChoiceCards choices={choices} />;
}
