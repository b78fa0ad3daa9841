import type { TextKey } from '@/i18n/Texts';
import { MomentStore } from '@/kit/MomentStore';
import { UserStore } from '@/stores/UserStore';
import { PostStore } from '../PostStore';
import type { Joiner } from '../post/GroupRecord';

interface Line {
  id: TextKey;
  inject?: [string];
}

const lineWithDate = (id: TextKey, date: string): Line => ({
  id,
  inject: [MomentStore.e(date).format('DD MMM YYYY')],
});

export function memberLine({ id, status, joinerSince, expired, expiredAt }: Joiner): Line | undefined {
  const { adminDetails, isUserOwned, isUserJoined } = PostStore;
  if (id === adminDetails.id) return { id: 'PostMembers.admin' };
  if (expiredAt && status === 'suspended')
    return lineWithDate(
      id === UserStore.user.id ? 'PostMembers.youWillExpire' : 'PostMembers.willExpire',
      expiredAt,
    );
  if (expiredAt && expired) return lineWithDate('PostMembers.expired', expiredAt);
  if (expiredAt && (isUserOwned || isUserJoined)) return lineWithDate('PostMembers.expires', expiredAt);
  return joinerSince ? lineWithDate('PostMembers.joinerSince', joinerSince) : undefined;
}
