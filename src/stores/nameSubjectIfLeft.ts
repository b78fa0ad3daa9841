import { ToastStore } from './ToastStore';

/** Names the subject of the current toast if the user has left the page. `isHere` comes from `trackRoute`. */
export function nameSubjectIfLeft(isHere: () => boolean, about: string): void {
  if (!isHere()) ToastStore.setSubject(about);
}
