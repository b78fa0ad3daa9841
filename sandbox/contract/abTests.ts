import type { AcceptedRequests } from './requestChecks.ts';

export const accepted: AcceptedRequests = {
  'GET /user-experiments': {},
  'GET /user-experiments/:name': {},
};
