import { tabStorage } from './tabStorage';

/*
 * What lies on the way back. Browsers don't tell, so the path of each page is kept under the number that the routers give to
 * its entry in the history.
 */

const KEY = 'pageTrail';
/** Without one where the browser keeps nothing across a reload. */
const paths: (string | undefined)[] = (tabStorage.get(KEY) ?? '').split('\n');

const here = (): number => window.history.state?.idx ?? 0;

/** To be called for each entry that a router adds or changes. */
export function notePage(): void {
  paths.length = here();
  paths.push(window.location.pathname);
  tabStorage.set(KEY, paths.join('\n'));
}

/** Whether the user has come back to this page. Inside a page the router calls every way to it a step back. */
export const isOnWayBack = (): boolean => here() < paths.length - 1;

/** How many steps lead back to a page over those below its path alone; 0 when the user came another way. */
export function stepsBackTo(path: string): number {
  const before = paths.slice(0, here()).findLastIndex((one) => !one?.includes(`${path}/`));
  return paths[before]?.endsWith(path) ? here() - before : 0;
}
