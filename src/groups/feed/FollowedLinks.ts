import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError } from '@/services/AppError';
import { networkClient } from '@/services/clients';

/** Where those who follow a group's link come from. */
export const FollowedLinks = createStore(
  class FollowedLinks extends BaseStore {
    async setTrackUserLoop(tracking: object): Promise<unknown> {
      const reply = await networkClient.post('userTracker/trackLoop', tracking);
      return isError(reply) ? false : reply;
    }
  },
);
