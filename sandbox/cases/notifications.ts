/*
 * Lists requests and notifications as different accounts receive them.
 */
import type { Case } from '../control/cases.ts';

/**
 * Two cases share this path and differ only in the account, so the data of each account decides
 * which requests appear.
 */
const requests = '/feed/requests';

export const cases: Case[] = [
  {
    name: 'requests',
    email: 'owner@mivelo.test',
    path: requests,
    description: 'Requests that wait for an answer',
  },
  {
    name: 'rare-requests',
    email: 'history@mivelo.test',
    path: requests,
    description: 'Requests to join that came in rarer ways',
  },
  {
    name: 'notifications',
    email: 'owner@mivelo.test',
    path: '/feed/notifications',
    description: 'Unread notifications',
  },
  {
    name: 'alerted',
    email: 'davide.sartori@people.test',
    path: '/home/full',
    description: 'A member alerts the owner before asking for a refund',
  },
];
