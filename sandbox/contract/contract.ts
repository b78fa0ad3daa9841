import { abTests } from './abTests.ts';
import type { AcceptedRequests } from './accepts.ts';
import { billing } from './billing.ts';
import { feedback } from './feedback.ts';
import { financial } from './financial.ts';
import { general } from './general.ts';
import { helpDeskRelay } from './helpDeskRelay.ts';
import { network } from './network.ts';
import { notification } from './notification.ts';
import { retention } from './retention.ts';
import { userManagement } from './userManagement.ts';

/** What each service accepts, by the prefix of its paths. */
export const contract: Record<string, AcceptedRequests> = {
  '/v1': general,
  '/mv-ums/ums': userManagement,
  '/mv-network/network': network,
  '/mv-financial/financial': financial,
  '/mv-retention/retention': retention,
  '/mv-billing/billing': billing,
  '/mv-notification/notification': notification,
  '/mv-feedback/feedback': feedback,
  '/mv-ab-test/ab': abTests,
  '/mv-help-desk': helpDeskRelay,
};
