import { queuePrompt } from '@/device/promptQueue';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { runningCampaign } from './runningCampaign';

export const CROWDFUNDING_STEP = 'crowdfunding_modal';

/**
 * Queues the campaign's dialog, which each user sees once. Waits until it is known whether the user has
 * already seen the dialog.
 */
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
