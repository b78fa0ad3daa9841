import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/network.ts';

/** Groups, memberships and invitations. Older callers send the token without "Bearer". */
export const network = combineRoutes(import.meta.glob('./network/*.ts', { eager: true }), acceptedRequests);
