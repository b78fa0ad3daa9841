import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/notification.ts';

/** Notifications and the help desk. The chat has its own WebSocket. */
export const notification = combineRoutes(
  import.meta.glob('./notification/*.ts', { eager: true }),
  acceptedRequests,
);
