import { runInAction } from 'mobx';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, isError } from '@/services/AppError';
import { confirmChange } from '@/services/confirmChange';
import { ToastStore } from '@/stores/ToastStore';
import { invalidateGroups } from './invalidateGroups';
import type { OpenGroup } from './OpenGroup';

/**
 * After a change the page shows what now holds. That also tells of a change whose answer got lost, and of one that is
 * refused because it was made in another tab. When the group doesn't load anew in time, `show` puts in what was changed.
 * `general` names the text in "Error" that says what failed, where there is one.
 */
export async function changeGroup(
  group: OpenGroup,
  change: Promise<unknown>,
  general: string | ((failure: ErrorValue) => string | undefined),
  isMade: () => boolean | undefined,
  show: () => void,
): Promise<boolean> {
  const reply = await confirmChange(change, async () => ((await group.reload()) ? isMade() : undefined));
  if (isError(reply))
    return ToastStore.failure(reply, typeof general === 'string' ? general : general(reply));
  if (!(await withTimeout(group.reload()))) runInAction(show);
  invalidateGroups();
  return true;
}
