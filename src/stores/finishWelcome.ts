import { latestOnly } from '@/lib/latestOnly';
import { recordFunnelStep } from '@/services/funnel';
import { homeEntryRoute } from './homeRoute';
import { NavigationStore } from './NavigationStore';
import { UserStore } from './UserStore';

const startOptions = {
  join: { choice: 'JOINER', step: 'joiner_first_button', getRoute: homeEntryRoute },
  create: { choice: 'ADMIN', step: 'admin_first_button', getRoute: () => '/create' },
} as const;

/** The two ways to start: joining groups of others, or creating one. */
export type StartOption = keyof typeof startOptions;

export const startRouteOf = (option: StartOption): string => startOptions[option].getRoute();

/** Marks the onboarding as finished. On failure shows an error message and returns false. */
export async function finishWelcome(): Promise<boolean> {
  return Boolean(UserStore.user.firstTime) || UserStore.setFirstTime();
}

const latestStart = latestOnly();

/**
 * Finishes the onboarding if necessary, and opens the page of the option. If the user presses both options,
 * the last one wins.
 */
export async function startAs(option: StartOption): Promise<void> {
  const isCurrent = latestStart.start();
  if (!(await finishWelcome()) || !isCurrent()) return;
  const { choice, step, getRoute } = startOptions[option];
  void recordFunnelStep(step);
  UserStore.updateOnBoarding('completed');
  UserStore.set('user.choice', choice);
  NavigationStore.root('auth');
  if (option === 'join') NavigationStore.topTab(getRoute());
  else NavigationStore.stack(getRoute());
}
