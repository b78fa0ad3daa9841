import { observable, runInAction } from 'mobx';

const isCreating = observable.box(false);

/** Whether a new group is being created. Until the result is known, the forms can't be edited or sent. */
export const isGroupBeingCreated = (): boolean => isCreating.get();

/**
 * Runs the creation of a group, including the steps before the request. No-op if another one is being
 * created.
 */
export async function runGroupCreation(createGroup: () => Promise<void>): Promise<void> {
  if (isCreating.get()) return;
  runInAction(() => isCreating.set(true));
  try {
    await createGroup();
  } finally {
    runInAction(() => isCreating.set(false));
  }
}
