let findPlace: () => string | undefined = () => undefined;

/** The app tells once how to find it: it depends on the screen. */
export function setHomeRoute(find: typeof findPlace): void {
  findPlace = find;
}

/** Where somebody lands who is signed in and asks for no place in particular. */
export const homeRoute = (): string => findPlace() ?? '/home/full';

/** The same for who is led there: phones pass by the main app's home, which counts the visit. */
export function homeEntryRoute(): string {
  const home = homeRoute();
  return home === '/v2/' ? '/home/full' : home;
}
