import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/userManagement.ts';

export const userManagement = combineRoutes(
  import.meta.glob('./userManagement/*.ts', { eager: true }),
  acceptedRequests,
);
