import { createStore } from '@/lib/BaseStore';
import { failureKind } from '@/services/AppError';
import { umsClient } from '@/services/clients';
import { confirmChange } from '@/services/confirmChange';
import { fetchRelation, invalidateRelation } from '@/services/relations';
import { sendRelationRequest } from '@/services/sendRelationRequest';
import { prepareFacebook, prepareGoogleContacts } from '../auth/socialSignIn';
import { NotificationStore } from '../notifications/NotificationStore';
import { ToastStore } from '../ToastStore';
import { type ContactListName, idOf } from './ContactItem';
import { ContactLists } from './ContactLists';
import { type DeclineOptions, declineRequest, isSharedGroupError } from './declineRequest';
import { linkAccount } from './linkAccount';

const SOURCE = 'SocialPage';

/** The user's contacts, and all actions on them. The actions show their own error messages. */
export const ContactStore = createStore(
  class ContactStore extends ContactLists {
    /** IDs of users with a pending action. Each user can have only one. */
    private busyWith: number[] = [];

    /**
     * Sends a request to a suggested person, or accepts a received request. `refusalKey` is the error text if
     * the service rejects the new request.
     */
    accept(
      userId: number,
      list: ContactListName,
      relation = '',
      refusalKey?: 'RelationshipModal.set',
    ): Promise<boolean> {
      return this.runOnce(userId, () =>
        list === 'suggestions'
          ? this.sendRelationRequest(userId, relation, refusalKey)
          : this.acceptRelationRequest(userId, list),
      );
    }

    private async sendRelationRequest(
      friendId: number,
      relation: string,
      refusalKey: 'ContactsModule.send' | 'RelationshipModal.set' = 'ContactsModule.send',
    ): Promise<boolean> {
      const isSent = await this.trackChange(
        sendRelationRequest({ friendId, relation, source: SOURCE }),
        () => this.markInvited(friendId),
        (failure) => {
          const isRefused = failureKind(failure) === 'refused';
          ToastStore.failure(failure, isRefused ? refusalKey : 'ContactsModule.send');
        },
      );
      if (isSent) invalidateRelation(friendId);
      return isSent === true;
    }

    private async acceptRelationRequest(userId: number, list: ContactListName): Promise<boolean> {
      const request = umsClient.post('/social/acceptRelationRequest', {
        requestId: await this.findRequest(userId),
        accepted: true,
        source: SOURCE,
      });
      // Whether the request was withdrawn, or declined on another device.
      let isOutdated = false;
      const change = confirmChange(request, async () => {
        const { status } = await fetchRelation(userId);
        isOutdated = status !== 'pending';
        return status === 'connected';
      });
      return this.finish(userId, list, change, (failure) =>
        isOutdated
          ? ToastStore.error('Request.invalid')
          : ToastStore.failure(failure, 'ContactsModule.accept'),
      );
    }

    decline(options: DeclineOptions): Promise<boolean> {
      const { userId, list, kind } = options;
      return this.runOnce(userId, async () => {
        const isReceived = list === 'incoming' || kind === 'incoming';
        const requestId = isReceived ? (options.requestId ?? (await this.findRequest(userId))) : null;
        return this.finish(userId, list, declineRequest({ ...options, requestId }), (failure) =>
          isSharedGroupError(failure)
            ? ToastStore.error('ContactsModule.refuseInGroup')
            : ToastStore.failure(failure, 'ContactsModule.refuse'),
        );
      });
    }

    private async finish(
      userId: number,
      list: ContactListName,
      change: Promise<unknown>,
      onFailure: (failure: Error) => unknown,
    ): Promise<boolean> {
      const isDone = await this.trackChange(change, () => this.removeUser(userId, list), onFailure);
      if (isDone === undefined) return false;
      invalidateRelation(userId);
      // Reloads the lists after a failure, as the other person may have changed something.
      if (!isDone) void this.renew();
      if (list === 'requests' || list === 'incoming') void NotificationStore.reloadFeed();
      return isDone;
    }

    /** Returns the ID of a user's request. Loads the requests if necessary, for example on a profile page. */
    private async findRequest(userId: number): Promise<number | null | undefined> {
      const { incoming } = this;
      const find = () =>
        [...incoming.data, ...this.preview.requests.items].find((one) => idOf(one) === userId);
      if (!find()) await incoming.refresh();
      while (!find() && !incoming.isBlocked && !(await incoming.getNextPage()));
      return find()?.relationId;
    }

    isBusyWith(userId: number): boolean {
      return this.busyWith.includes(userId);
    }

    private async runOnce(userId: number, action: () => Promise<boolean>): Promise<boolean> {
      if (this.isBusyWith(userId)) return false;
      this.busyWith.push(userId);
      return action().finally(() => this.endAction(userId));
    }

    private endAction(userId: number) {
      this.busyWith = this.busyWith.filter((one) => one !== userId);
    }

    connectGoogle(): Promise<boolean> {
      return linkAccount('findGoogleContacts', prepareGoogleContacts);
    }

    connectFacebook(): Promise<boolean> {
      return linkAccount('findFacebookContacts', prepareFacebook);
    }
  },
);
