import { accountSeeds } from './seeds/accounts.ts';
import { controlSeeds } from './seeds/control.ts';
import { settingSeeds } from './seeds/settings.ts';

const MONTH_SECONDS = 30 * 24 * 60 * 60;

/** Every feature brings one seed file, and its records live here under the names that the file gives them. */
const seeded = () => ({
  /** How long a new token is good for. */
  tokenSeconds: MONTH_SECONDS,
  ...accountSeeds(),
  ...settingSeeds(),
  ...controlSeeds(),
});

export type State = ReturnType<typeof seeded>;

/** All that the back end knows, for as long as the process runs. */
export const state: State = seeded();

export function resetState(): void {
  Object.assign(state, seeded());
}
