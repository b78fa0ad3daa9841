import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';

/** Reports how users arrived at a shared group link. */
export const FollowedLinks = createStore(
  class FollowedLinks extends BaseStore {
    async setTrackUserLoop(tracking: object): Promise<unknown> {
      const response = await networkClient.post('userTracker/trackLoop', tracking);
      return isError(response) ? false : response;
    }
  },
);
