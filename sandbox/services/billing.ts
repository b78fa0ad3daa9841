import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/billing.ts';

export const billing = combineRoutes(import.meta.glob('./billing/*.ts', { eager: true }), acceptedRequests);
