import { createFetch } from './createFetch';
import { getAuthorizationToken } from './session';
import { settings } from './settings';

const fetcherOf = (base: string) => createFetch(base.replace(/\/$/, ''), getAuthorizationToken);

/**
 * Fetchers of the back-end services, for data hooks and micro-frontends. Stores use the clients in
 * `clients.ts`.
 */
export const fetchUms = fetcherOf(settings.UMS);
export const fetchNetwork = fetcherOf(settings.NETWORK);
export const fetchBilling = fetcherOf(settings.BILLING);
export const fetchFeedback = fetcherOf(settings.FEEDBACK);
export const fetchFinancial = fetcherOf(settings.FINANCIAL);
export const fetchRetention = fetcherOf(settings.RETENTION);
export const fetchAb = fetcherOf(settings.AB);
export const fetchNotification = fetcherOf(settings.NOTIFICATION);
