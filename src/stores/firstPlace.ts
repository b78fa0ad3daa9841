let findPlace: () => string | undefined = () => undefined;

/** The app tells once how to find it: it depends on the screen. */
export function setFirstPlace(find: typeof findPlace): void {
  findPlace = find;
}

/** Where somebody lands who is signed in and asks for no place in particular. */
export const firstPlace = (): string => findPlace() ?? '/home/full';

/** The same for who is led there: phones pass by the main app's home, which counts the visit. */
export function homeVisit(): string {
  const home = firstPlace();
  return home === '/v2/' ? '/home/full' : home;
}
