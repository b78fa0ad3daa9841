import { webStorage } from './webStorage';

/** Persistent storage, shared by all tabs. */
export const pageStorage = webStorage('localStorage');
