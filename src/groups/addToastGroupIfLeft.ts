import { ToastStore } from '@/stores/ToastStore';
import { PostStore } from './PostStore';
import type { OpenGroup } from './post/OpenGroup';

/** Adds the group's name to the current toast if the user has left that group. Always returns false. */
export function addToastGroupIfLeft({ id, post }: OpenGroup): false {
  if (String(id) !== String(PostStore.id)) ToastStore.setSubject(post.title ?? '');
  return false;
}
