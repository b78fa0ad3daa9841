import { tabChannel } from '@/device/tabChannel';
import type { UserInfo } from '@/services/records';

/** Fields that other users see, or that the trust level depends on. */
const visibleFields = [
  'name',
  'surname',
  'image',
  'trust',
  'verified',
  'cellphone',
  'facebookId',
  'googleId',
  'postCreated',
  'postJoined',
] as const satisfies readonly (keyof UserInfo)[];

export const isVisibleChange = (previous: UserInfo, record: UserInfo): boolean =>
  previous.id === record.id && visibleFields.some((name) => previous[name] !== record[name]);

const channel = tabChannel('mivelo-user');

/** Notifies the other tabs of the browser when the user's record has changed. */
export const otherTabs = {
  notify: () => channel.postMessage(null),
  onChange(listener: () => void): void {
    channel.onmessage = listener;
  },
};
