import { accepted } from '../contract/notification.ts';
import { loadTopics } from '../loadTopics.ts';

/** Notifications and the help desk. The chat has its own WebSocket. */
export const notification = loadTopics(import.meta.glob('./notification/*.ts', { eager: true }), accepted);
