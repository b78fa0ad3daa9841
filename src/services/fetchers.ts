import { createFetch } from './createFetch';
import { getAuthorizationToken } from './session';
import { settings } from './settings';

const createFetcher = (baseUrl: string) => createFetch(baseUrl.replace(/\/$/, ''), getAuthorizationToken);

/**
 * Fetchers of the back-end services, for data hooks and micro-frontends. Stores use the clients in
 * `clients.ts`.
 */
export const fetchUms = createFetcher(settings.UMS);
export const fetchNetwork = createFetcher(settings.NETWORK);
export const fetchBilling = createFetcher(settings.BILLING);
export const fetchFeedback = createFetcher(settings.FEEDBACK);
export const fetchFinancial = createFetcher(settings.FINANCIAL);
export const fetchRetention = createFetcher(settings.RETENTION);
export const fetchAb = createFetcher(settings.AB);
export const fetchNotification = createFetcher(settings.NOTIFICATION);
