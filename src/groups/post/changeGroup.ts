import { runInAction } from 'mobx';
import { withTimeout } from '@/lib/withTimeout';
import { type ErrorValue, isError } from '@/services/AppError';
import { confirmChange } from '@/services/confirmChange';
import { ToastStore } from '@/stores/ToastStore';
import { invalidateGroups } from './invalidateGroups';
import type { OpenGroup } from './OpenGroup';

/**
 * Waits for a change, then reloads the group to display it.
 *
 * If the request fails, `isMade` checks the reloaded group: the response may have been lost, or another tab
 * may have made the change before. If the reload after a successful change fails or takes too long,
 * `applyLocally` applies the change locally. `fallback` is the text key below "Error" that describes the
 * failed action.
 */
export async function changeGroup(
  group: OpenGroup,
  change: Promise<unknown>,
  fallback: string | ((failure: ErrorValue) => string | undefined),
  isMade: () => boolean | undefined,
  applyLocally: () => void,
): Promise<boolean> {
  const response = await confirmChange(change, async () => ((await group.reload()) ? isMade() : undefined));
  if (isError(response))
    return ToastStore.failure(response, typeof fallback === 'string' ? fallback : fallback(response));
  if (!(await withTimeout(group.reload()))) runInAction(applyLocally);
  invalidateGroups();
  return true;
}
