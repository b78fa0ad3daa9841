import type { TextKey } from '@/i18n/Texts';
import { MomentStore } from '@/kit/MomentStore';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

interface Line {
  id: TextKey;
  inject?: [string];
}

const on = (id: TextKey, date: string): Line => ({ id, inject: [MomentStore.e(date).format('DD MMM YYYY')] });

export function memberLine({ id, status, joinerSince, expired, expiredAt }: Joiner): Line | undefined {
  const { adminDetails, isUserOwned, isUserJoined } = PostStore;
  if (id === adminDetails.id) return { id: 'PostMembers.admin' };
  if (expiredAt && status === 'suspended')
    return on(id === UserStore.user.id ? 'PostMembers.youWillExpire' : 'PostMembers.willExpire', expiredAt);
  if (expiredAt && expired) return on('PostMembers.expired', expiredAt);
  if (expiredAt && (isUserOwned || isUserJoined)) return on('PostMembers.expires', expiredAt);
  return joinerSince ? on('PostMembers.joinerSince', joinerSince) : undefined;
}
