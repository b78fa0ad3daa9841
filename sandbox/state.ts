import { accessSeeds } from './seeds/access.ts';
import { accountSeeds } from './seeds/accounts.ts';
import { catalogueSeeds } from './seeds/catalogue.ts';
import { controlSeeds } from './seeds/control.ts';
import { experimentSeeds } from './seeds/experiments.ts';
import { feedbackSeeds } from './seeds/feedback.ts';
import { groupSeeds } from './seeds/groups.ts';
import { moneySeeds } from './seeds/money.ts';
import { notificationSeeds } from './seeds/notifications.ts';
import { promotionSeeds } from './seeds/promotions.ts';
import { settingSeeds } from './seeds/settings.ts';
import { storeSeeds } from './seeds/store.ts';

/** Every feature brings one seed file, and its records live here under the names that the file gives them. */
const seeded = () => ({
  ...accountSeeds(),
  ...accessSeeds(),
  ...settingSeeds(),
  ...moneySeeds(),
  ...promotionSeeds(),
  ...catalogueSeeds(),
  ...groupSeeds(),
  ...notificationSeeds(),
  ...experimentSeeds(),
  ...feedbackSeeds(),
  ...storeSeeds(),
  ...controlSeeds(),
});

export type State = ReturnType<typeof seeded>;

/** All that the back end knows, for as long as the process runs. */
export const state: State = seeded();

export function resetState(): void {
  Object.assign(state, seeded());
}
