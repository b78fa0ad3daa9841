/*
 * Lists the accepted notification, chat and refund requests, with their query names and body
 * fields.
 */
import type { AcceptedRequests } from './requestChecks.ts';

/**
 * The two requests that mark notifications as read must send `{}`: an empty body gives
 * MISSING_BODY, and any field in it gives UNEXPECTED_FIELDS.
 */
export const acceptedRequests: AcceptedRequests = {
  'GET /chatInfo/isAdminOnline': { query: ['adminId'] },
  'POST /chatInfo/firstMessage': { body: { sharingPostId: 'number', message: 'string' } },
  'GET /notificationsSummary': {},
  'GET /findNotifications': { query: ['page'] },
  'GET /findNotificationRequests': { query: ['page'] },
  'POST /readNotification/:id': { body: {} },
  'POST /readUserNotifications': { body: {} },
  'GET /isSupportChatAvailable': {},
  'GET /getNotificationUserInfo': {},
  'POST /setFreshdeskId': { body: { freshdeskId: 'string' } },
  'GET /getRefundUltimatumStep': { query: ['sharingPostId'] },
  'POST /sendRefundUltimatum': { body: { sharingPostId: 'id', messageText: 'string' } },
  'GET /lastAdminRefundUltimatumNotification': {},
};
