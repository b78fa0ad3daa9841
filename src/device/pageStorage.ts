import { webStorage } from './webStorage';

/** Shared by all tabs, for good. */
export const pageStorage = webStorage('localStorage');
