import { ToastStore } from './ToastStore';

/** Whoever has gone elsewhere reads whom or what the message is about that has just come up. `isHere`: see `trackRoute`. */
export function nameSubjectIfLeft(isHere: () => boolean, about: string): void {
  if (!isHere()) ToastStore.setSubject(about);
}
