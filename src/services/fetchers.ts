import { createFetch } from './createFetch';
import { getAuthorizationToken } from './session';
import { settings } from './settings';

const fetcherOf = (base: string) => createFetch(base.replace(/\/$/, ''), getAuthorizationToken);

/** One fetcher per back-end service, for data hooks and micro-frontends. The stores use the clients instead. */
export const fetchUms = fetcherOf(settings.UMS);
export const fetchNetwork = fetcherOf(settings.NETWORK);
export const fetchBilling = fetcherOf(settings.BILLING);
export const fetchFeedback = fetcherOf(settings.FEEDBACK);
export const fetchFinancial = fetcherOf(settings.FINANCIAL);
export const fetchRetention = fetcherOf(settings.RETENTION);
export const fetchAb = fetcherOf(settings.AB);
export const fetchNotification = fetcherOf(settings.NOTIFICATION);
