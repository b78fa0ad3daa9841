import { observable, runInAction } from 'mobx';

const isOpening = observable.box(false);

/** Whether a new group is on its way. Until it is known what became of it, no form takes another one, or other words for it. */
export const isGroupOpening = (): boolean => isOpening.get();

/** Runs all that leads from the press to the new group, and nothing while another one is on its way. */
export async function openingGroup(open: () => Promise<void>): Promise<void> {
  if (isOpening.get()) return;
  runInAction(() => isOpening.set(true));
  try {
    await open();
  } finally {
    runInAction(() => isOpening.set(false));
  }
}
