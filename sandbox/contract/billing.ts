/*
 * Lists the permitted query names and body fields of store and invoice requests; extra names are
 * refused, while missing ones pass the check.
 */
import type { AcceptedRequests } from './requestChecks.ts';

export const acceptedRequests: AcceptedRequests = {
  'GET /getUrlInvoice/:id': {},
  'GET /store/getStoreCatalog': { query: ['name'] },
  'POST /store/buy': {
    body: { name: 'string', catalogId: 'number', uuid: 'string', paymentSource: 'string', items: 'array' },
  },
  'GET /store/checkOrderStatus': { query: ['uuid'] },
  'GET /store/getOrderActivities': {},
  'GET /store/getUserFeatures': {},
};
