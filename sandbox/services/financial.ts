import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/financial.ts';

export const financial = combineRoutes(
  import.meta.glob('./financial/*.ts', { eager: true }),
  acceptedRequests,
);
