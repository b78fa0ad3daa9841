import type { AcceptedRequests } from './accepts.ts';

export const abTests: AcceptedRequests = {
  'GET /user-experiments': {},
  'GET /user-experiments/:name': {},
};
