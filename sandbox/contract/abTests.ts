/*
 * Both GET requests accept neither query parameters nor body fields.
 */
import type { AcceptedRequests } from './requestChecks.ts';

export const acceptedRequests: AcceptedRequests = {
  'GET /user-experiments': {},
  'GET /user-experiments/:name': {},
};
