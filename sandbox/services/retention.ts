import { combineRoutes } from '../combineRoutes.ts';
import { acceptedRequests } from '../contract/retention.ts';

export const retention = combineRoutes(
  import.meta.glob('./retention/*.ts', { eager: true }),
  acceptedRequests,
);
