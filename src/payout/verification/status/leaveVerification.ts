import { UserStore } from '@/stores/UserStore';
import { endWay } from '../../endWay';

/** The app goes on for somebody who has nothing to hand in any more. No step back leads to it again. */
export const leaveVerification = () =>
  endWay('/verification', UserStore.isForcedPayout ? '/account/wallet' : '/home/full');
