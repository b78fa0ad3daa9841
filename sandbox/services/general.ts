import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/general.ts';

/** The older general API: endpoints that haven't moved to a service of their own. */
export const general = combineRoutes(import.meta.glob('./general/*.ts', { eager: true }), acceptedRequests);
