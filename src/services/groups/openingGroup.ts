import { observable, runInAction } from 'mobx';

const isOpening = observable.box(false);

/** Whether a new group is being created. Until the result is known, the forms can't be edited or sent. */
export const isGroupOpening = (): boolean => isOpening.get();

/**
 * Runs the creation of a group, including the steps before the request. No-op if another one is being
 * created.
 */
export async function runGroupCreation(open: () => Promise<void>): Promise<void> {
  if (isOpening.get()) return;
  runInAction(() => isOpening.set(true));
  try {
    await open();
  } finally {
    runInAction(() => isOpening.set(false));
  }
}
