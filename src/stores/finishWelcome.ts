import { latestOnly } from '@/lib/latestOnly';
import { recordFunnelStep } from '@/services/funnel';
import { homeEntryRoute } from './homeRoute';
import { NavigationStore } from './NavigationStore';
import { UserStore } from './UserStore';

const ways = {
  join: { choice: 'JOINER', step: 'joiner_first_button', placeOf: homeEntryRoute },
  create: { choice: 'ADMIN', step: 'admin_first_button', placeOf: () => '/create' },
} as const;

/** The two ways of using the app: in other people's groups, or with groups of one's own. */
export type StartWay = keyof typeof ways;

export const placeOfWay = (way: StartWay): string => ways[way].placeOf();

/** Opens the app to a new user. Where that fails it says so, and nothing counts as done. */
export async function finishWelcome(): Promise<boolean> {
  return Boolean(UserStore.user.firstTime) || UserStore.setFirstTime();
}

const latestStart = latestOnly();

/** Has the user begin one of the two ways, after the welcome as later. Who presses both begins the second. */
export async function startAs(way: StartWay): Promise<void> {
  const isCurrent = latestStart.start();
  if (!(await finishWelcome()) || !isCurrent()) return;
  const { choice, step, placeOf } = ways[way];
  void recordFunnelStep(step);
  UserStore.updateOnBoarding('completed');
  UserStore.set('user.choice', choice);
  NavigationStore.root('auth');
  if (way === 'join') NavigationStore.topTab(placeOf());
  else NavigationStore.stack(placeOf());
}
