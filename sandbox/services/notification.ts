import { gatherTopics } from '../gatherTopics.ts';

/** What people are told, and the help desk. The chat is a socket of its own. */
export const notification = gatherTopics(import.meta.glob('./notification/*.ts', { eager: true }));
