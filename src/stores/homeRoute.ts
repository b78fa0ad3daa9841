let findHomeRoute: () => string | undefined = () => undefined;

/** Sets the function that finds the home page, which depends on the screen and the user. Called once. */
export function setHomeRoute(find: typeof findHomeRoute): void {
  findHomeRoute = find;
}

export const homeRoute = (): string => findHomeRoute() ?? '/home/full';

/** Route for navigating to the home page. Phones go through `/home/full`, which records the visit. */
export function homeEntryRoute(): string {
  const home = homeRoute();
  return home === '/v2/' ? '/home/full' : home;
}
