import { ApiClient, type HeaderFactory, type HeaderMap } from './ApiClient';
import { settings } from './settings';

const bearer: HeaderFactory = ({ token }): HeaderMap => (token ? { Authorization: `Bearer ${token}` } : {});

/** For `v1Client`, whose API also translates its messages. */
const bearerAndLanguage: HeaderFactory = (context) => ({
  ...bearer(context),
  ...(context.language ? { 'X-localization': context.language } : {}),
});

export const v1Client = new ApiClient(settings.SERVER, bearerAndLanguage);
export const umsClient = new ApiClient(settings.UMS, bearer, false);
export const networkClient = new ApiClient(settings.NETWORK, bearer, false);
export const financialClient = new ApiClient(settings.FINANCIAL, bearer);
export const retentionClient = new ApiClient(settings.RETENTION, bearer, false);
export const billingClient = new ApiClient(settings.BILLING, bearer);
export const notificationClient = new ApiClient(settings.NOTIFICATION, bearer, false);
export const feedbackClient = new ApiClient(settings.FEEDBACK, bearer, false);

/** Client of the service that forwards tickets to the help desk. Only that service has the API key. */
export const helpDeskClient = new ApiClient(settings.HELP_DESK, bearer);

/** For absolute URLs, e.g. that of the published version file. */
export const plainClient = new ApiClient('');
