import { gatherTopics } from '../gatherTopics.ts';

/** Notifications and the help desk. The chat has its own WebSocket. */
export const notification = gatherTopics(import.meta.glob('./notification/*.ts', { eager: true }));
