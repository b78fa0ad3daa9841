import { ToastStore } from './ToastStore';

/**
 * Names the subject of the current toast if the user has left the page. `isOnPage` comes from `trackRoute`.
 */
export function addToastSubjectIfLeft(isOnPage: () => boolean, subject: string): void {
  if (!isOnPage()) ToastStore.setSubject(subject);
}
