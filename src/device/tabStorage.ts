import { webStorage } from './webStorage';

/** For this tab alone, until it is closed. */
export const tabStorage = webStorage('sessionStorage');
