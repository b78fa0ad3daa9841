import { webStorage } from './webStorage';

/** Storage of this tab, deleted when the tab is closed. */
export const tabStorage = webStorage('sessionStorage');
