/*
 * Lists account and payment requests, with the fields that each may carry.
 */
import type { AcceptedRequests } from './requestChecks.ts';

/**
 * `body: {}` demands an empty JSON object and refuses a missing body, whereas an entry that is
 * just `{}` needs no body.
 */
export const acceptedRequests: AcceptedRequests = {
  'PUT /users/delete_avatar': { body: {} },
  'GET /users/abtest/get': { query: ['test'] },
  'POST /users/abtest/update': { body: { test: 'string', variant: 'string' } },
  'POST /users/update_password': {
    body: { old_password: 'string', password: 'string', password_confirmation: 'string', _method: 'string' },
  },
  'POST /user/:id/:answer{(accept|decline)_update_relation}': {},
  'GET /users/renews': {},
  'POST /sharing_post/:id{[0-9]+}/update_autorenew': {},
  'PUT /users/update_payment_method': { body: { pay_with: 'string' } },
  'GET /sharing_posts/categories': {},
  'GET /users': {},
};
