import { MomentStore } from '@/i18n/MomentStore';
import { address, withQuery } from '@/lib/address';
import { BaseStore, createStore } from '@/lib/BaseStore';
import { isError, serverMessage } from '@/services/AppError';
import { financialClient, networkClient, v1Client } from '@/services/clients';
import type { ServicePlan } from '@/services/groups/catalogue';
import type { PostDetails } from '@/services/groups/Group';
import { AppShellStore } from '@/stores/AppShellStore';
import { NavigationStore } from '@/stores/NavigationStore';
import { ToastStore } from '@/stores/ToastStore';
import { GroupPromotions } from './GroupPromotions';
import { groupsChanged } from './groupsChanged';
import { OpenGroup } from './OpenGroup';

/** The editable copy of a group's settings. A picked cover is a file, or a link into the library. */
export interface PostSettings {
  totalSlots: string;
  file: { link?: string | null; file?: File; base64?: string };
  changeCover: boolean;
  description: string | null;
  title: string;
  isPublic: boolean;
  price: number;
}

/** The user's last payment of a share. */
export interface LastSharePayment {
  id?: number;
  status?: string;
  walletActivityId?: number;
  canRefund?: boolean;
}

interface QuitRecord {
  joinerId: number;
  sharingPostId: number | string;
  withPromo: boolean;
}

/** Slots that a group may have where no plan says it. */
const MOST_SLOTS = 10;

const DATE = 'DD MMMM YYYY';

const wrapperOf = (title: string, description: string | null) =>
  new Blob([JSON.stringify({ title, description })], { type: 'application/json' });

/** How an owner changes the group, how members leave it, and what they see of their own membership. */
export const Administration = createStore(
  class Administration extends BaseStore {
    settings!: Partial<PostSettings>;
    postDetails!: LastSharePayment;
    /** The group page scrolls to the chat once it stands. */
    focusChat!: boolean;
    uploadImageDrawer!: boolean;
    editTitleDrawer!: boolean;

    override factory() {
      this.settings = {};
      this.postDetails = {};
      this.focusChat = false;
      this.uploadImageDrawer = false;
      this.editTitleDrawer = false;
    }

    takeSettings({ totalSlots, image, description, title, isPublic, priceNoFee }: PostDetails) {
      const price = priceNoFee.value;
      const file = { link: image };
      this.settings = {
        totalSlots: String(totalSlots),
        file,
        changeCover: false,
        description,
        title,
        isPublic,
        price,
      };
    }

    /** Loads the group anew. */
    reload(): Promise<void> {
      return OpenGroup.refresh(OpenGroup.id);
    }

    propagate() {
      groupsChanged();
    }

    /** After a change that the service has made, the page shows what now holds. */
    private async changed(change: Promise<unknown>, id = OpenGroup.id): Promise<boolean> {
      if (isError(await change)) return false;
      await OpenGroup.refresh(id);
      groupsChanged();
      return true;
    }

    async edit(): Promise<boolean> {
      const { title = '', description = null, totalSlots = '', file = {}, isPublic } = this.settings;
      const { id } = OpenGroup;
      const form = new FormData();
      form.append('wrapper', wrapperOf(title, description));
      form.append('totalSlots', totalSlots);
      if (file.file) form.append('file', file.file);
      else if (file.link) form.append('coverLink', file.link);
      if (file.file || file.link) form.append('changeCover', 'true');
      form.append('isPublic', String(isPublic));
      form.append('sharingPostId', String(id));
      const reply = await networkClient.post('sharingPost/update', form);
      if (!isError(reply)) return this.changed(Promise.resolve(), id);
      const isVisibility = serverMessage(reply) === 'VISIBILITY_NOT_UPDATABLE';
      return ToastStore.error(
        isVisibility ? 'CreateStore.publish.visibilityNotUpdatable' : 'EditPostModal.edit',
      );
    }

    editTitle(title: string): Promise<boolean> {
      const form = new FormData();
      form.append('wrapper', wrapperOf(title, OpenGroup.post.description ?? null));
      form.append('sharingPostId', String(OpenGroup.id));
      return this.changed(networkClient.post('sharingPost/update', form));
    }

    /** Closes the group. */
    delete(): Promise<boolean> {
      return this.changed(networkClient.post('sharingPost/suspendPost', Number(OpenGroup.id)));
    }

    async cancelSuspension(): Promise<boolean> {
      if (!(await this.changed(networkClient.post('sharingPost/reActivatePost', Number(OpenGroup.id)))))
        return ToastStore.error('PostStore.cancelSuspension');
      ToastStore.success('PostStore.cancelSuspension');
      return true;
    }

    async updateAutorenew(): Promise<boolean> {
      return !isError(await v1Client.post(address`sharing_post/${OpenGroup.id}/update_autorenew`));
    }

    quit(record: QuitRecord): Promise<boolean> {
      return this.changed(networkClient.post('sharingPost/quit', record));
    }

    /** Withdraws the user's request to join. */
    cancel(): Promise<boolean> {
      return this.changed(networkClient.post('sharingRequests/cancelSharingRequest', Number(OpenGroup.id)));
    }

    /** The member stays until the paid period ends. */
    kick(joinerId: number): Promise<boolean> {
      const member = { joinerId, sharingPostId: OpenGroup.id };
      return this.changed(networkClient.post('sharingPost/suspendJoiner', member));
    }

    async rememberPayment(receiver: number): Promise<boolean> {
      const reminder = { receiver, sharingPostId: OpenGroup.id };
      return !isError(await networkClient.post('/paymentReminder', reminder));
    }

    getSharingPostUserDetails(): Promise<boolean | undefined> {
      this.postDetails = {};
      const path = withQuery('wallet/getLastSharingPostPayment', { sharingPostId: OpenGroup.id });
      return this.ask('postDetails', financialClient.get<LastSharePayment | null>(path), (payment) => {
        this.postDetails = { ...payment };
      });
    }

    /** The chat stands at the end of a wide page, which shows it then, and has a page of its own on a phone. */
    goToChat() {
      if (AppShellStore.desktop) this.focusChat = true;
      else NavigationStore.stack(address`/post/${OpenGroup.id}/chat`);
    }

    get _plan(): Partial<ServicePlan> {
      return GroupPromotions.plans.find(({ id }) => id === OpenGroup.post.serviceId) ?? {};
    }

    /** The numbers of slots to choose from. Nobody who is in the group loses a slot. */
    get _slots(): { input: string; output: string; disabled: boolean }[] {
      const { totalSlots } = this._plan;
      const { post } = OpenGroup;
      const taken = (post.totalSlots ?? 0) - (post.freeSlots ?? 0);
      const isDisabled = (slots: number) => {
        if (!totalSlots) return String(slots) !== this.settings.totalSlots;
        const isTooFew = slots < taken || (Boolean(GroupPromotions.f4e) && slots < totalSlots);
        return GroupPromotions.isCustom || isTooFew;
      };
      return Array.from({ length: totalSlots || MOST_SLOTS }, (_, index) => index + 1).map((slots) => ({
        input: String(slots),
        output: String(slots),
        disabled: isDisabled(slots),
      }));
    }

    get loggedUserExpirationDate(): string | false {
      return this.dateBeforeExpiration(0);
    }

    /** Who leaves later than this pays once more. */
    get loggedUserExpirationDateMinusSix(): string | false {
      return this.dateBeforeExpiration(6);
    }

    private dateBeforeExpiration(days: number): string | false {
      const { expiredAt } = OpenGroup.loggedUser;
      return expiredAt ? MomentStore.e(expiredAt).subtract(days, 'day').format(DATE) : false;
    }
  },
);
