import { queuePrompt } from '@/device/promptQueue';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { runningCampaign } from './runningCampaign';

export const CROWDFUNDING_STEP = 'crowdfunding_modal';

/** Tells each user once about the campaign, as soon as the screen is free and it is known that nobody has yet. */
export function offerCrowdfunding(): void {
  if (!runningCampaign() || UserStore.hasPassed(CROWDFUNDING_STEP)) return;
  queuePrompt('crowdfunding', {
    isDue: () => UserStore.hasPassed(CROWDFUNDING_STEP) !== undefined,
    prepare: () => ModalStore.preload('crowdfunding'),
    open: () => {
      if (!UserStore.hasPassed(CROWDFUNDING_STEP)) ModalStore.pending('crowdfunding');
    },
  });
}
