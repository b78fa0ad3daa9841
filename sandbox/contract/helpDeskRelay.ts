/*
 * Describes a single request: a JSON ticket whose fields may be absent or null, but not mistyped.
 */
import type { AcceptedRequests } from './requestChecks.ts';

export const acceptedRequests: AcceptedRequests = {
  'POST /api/v2/tickets': {
    body: {
      subject: 'string',
      email: 'string',
      priority: 'number',
      status: 'number',
      description: 'string',
      group_id: 'number',
      tags: 'array',
      email_config_id: 'number',
    },
  },
};
