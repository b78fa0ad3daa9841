import { tabChannel } from '@/device/tabChannel';
import type { UserInfo } from '@/services/records';

/** What others see of the user, and what the trust level follows from. */
const told = [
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

export const isNews = (former: UserInfo, record: UserInfo): boolean =>
  former.id === record.id && told.some((name) => former[name] !== record[name]);

const channel = tabChannel('mivelo-user');

/** The windows of a browser tell each other when the user's record has changed. */
export const otherWindows = {
  tell: () => channel.postMessage(null),
  onNews(listener: () => void): void {
    channel.onmessage = listener;
  },
};
