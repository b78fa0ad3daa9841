import { fullNameOf } from '@/kit/people/fullNameOf';
import { PostStore } from '../PostStore';

/** The name of whoever leads the open experience. */
export const hostName = (): string => {
  const { name = '', surname = '' } = PostStore.adminDetails;
  return fullNameOf({ name, surname });
};
