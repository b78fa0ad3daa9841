import { createElement } from 'react';
import { ChatIllustration } from '@/icons/ChatIllustration';
import { urlPath } from '@/lib/urls';
import { addToastSubjectIfLeft } from '../addToastSubjectIfLeft';
import { ModalStore } from '../ModalStore';
import { NavigationStore } from '../NavigationStore';
import { ToastStore } from '../ToastStore';
import { trackRoute } from '../trackRoute';
import type { RequestAction } from './answerRequest';
import { NotificationType } from './NotificationItem';
import { NotificationStore } from './NotificationStore';

type Id = number | string;

interface RequestAnswer {
  /** ID of the notification. */
  id: Id;
  /** Types other than `NotificationType` are ignored. */
  type: string;
  action: RequestAction;
  sharingRequestId?: Id;
  sharingInviteId?: Id;
  sharingPostId?: Id;
  userId?: Id;
  /** Title of the group. */
  title?: unknown;
  /** Name of the person. */
  name?: unknown;
  callback?: () => unknown;
  /** Whether the group may replace the current page. Always true by default. */
  canLeavePage?: () => boolean;
}

const { FAST_REQUEST, GROUP_INVITE, GROUP_VALIDATION, CONTACT_REQUEST } = NotificationType;

function openAcceptedModal(sharingPostId: Id) {
  const goToChat = () => {
    ModalStore.success('standard');
    NavigationStore.stack(urlPath`/post/${sharingPostId}/chat`);
  };
  ModalStore.setStandard('RequestAcceptedModal', {
    image: createElement(ChatIllustration),
    closable: true,
    onPress: goToChat,
  });
}

/**
 * Answers a request, then shows a message or opens the group. Returns whether the service has accepted the
 * answer.
 */
export async function handleRequestAction(answer: RequestAnswer): Promise<boolean> {
  const { id, type, action, sharingRequestId, sharingInviteId, sharingPostId, userId, callback } = answer;
  const { canLeavePage = () => true } = answer;
  const subject = [answer.title, answer.name].find((one) => typeof one === 'string') ?? '';
  const isOnPage = trackRoute();
  const isAnswered = await NotificationStore.setRequest(
    id,
    type,
    action,
    sharingRequestId,
    sharingInviteId,
    userId,
    sharingPostId,
  );
  if (!isAnswered) {
    addToastSubjectIfLeft(isOnPage, subject);
    return false;
  }
  callback?.();
  if (type === CONTACT_REQUEST || !isOnPage()) ToastStore.success(`Request.${action}`);
  addToastSubjectIfLeft(isOnPage, subject);
  const leadsToGroup = ([FAST_REQUEST, GROUP_INVITE, GROUP_VALIDATION] as string[]).includes(type);
  if (action === 'accept' && leadsToGroup && sharingPostId && isOnPage() && canLeavePage()) {
    if (type === FAST_REQUEST) openAcceptedModal(sharingPostId);
    const groupPath = urlPath`/post/${sharingPostId}`;
    if (NavigationStore.route !== groupPath) NavigationStore.stack(groupPath);
  }
  return true;
}
