/*
 * Tells the request checks which query names and body fields the logging and rating calls may
 * carry.
 */
import type { AcceptedRequests } from './requestChecks.ts';

/**
 * A plain `body: 'array'` only demands that the body is an array: [7, 8] and [] both pass,
 * whatever the elements are.
 */
export const acceptedRequests: AcceptedRequests = {
  'POST /client/saveLog': {
    body: {
      userId: 'number',
      raw: 'string',
      message: 'string',
      stackTrace: 'string',
      source: 'string',
      path: 'string',
      userAgent: 'string',
    },
  },
  'GET /rating/hasUserRatedEntity': { query: ['entity'] },
  'POST /rating/rateEntity': { body: { stars: 'number', reviewedEntity: 'string' } },
  'GET /rating/hasUserRated': { query: ['sharingPostId'] },
  'GET /rating/findUserRating': { query: ['sharingPostId'] },
  'POST /rating/rateUser': {
    body: {
      adminId: 'number',
      sharingPostId: 'number',
      starsSpeed: 'number',
      starsKindness: 'number',
      starsCommunication: 'number',
    },
  },
  'POST /rating/findByAdminIds': { body: 'array' },
};
