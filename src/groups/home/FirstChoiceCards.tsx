import { useEffect } from 'react';
import { UserStore } from '@/stores/UserStore';
import { ChoiceCards } from '@/ui/page/ChoiceCards';

const choices = {
  join: {
    title: 'OnBoarding.Share.joinTitle',
    description: 'OnBoarding.Share.joinDescription',
    button: 'OnBoarding.Share.joinButton',
  },
  create: {
    title: 'OnBoarding.Share.createTitle',
    description: 'OnBoarding.Share.createDescription',
    button: 'OnBoarding.Share.createButton',
  },
} as const;

/** For who has no contacts with groups yet: what one can do here. */
export function FirstChoiceCards() {
  useEffect(() => {
    UserStore.updateOnBoarding('first_choice');
  }, []);
  return <ChoiceCards choices={choices} />;
}
