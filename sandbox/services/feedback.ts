import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/feedback.ts';

export const feedback = combineRoutes(import.meta.glob('./feedback/*.ts', { eager: true }), acceptedRequests);
