/** Notifications that the user can accept or decline, by their type in the service. */
export const NotificationType = {
  JOIN_REQUEST: 'App\\Notifications\\Admin\\NewSharingRequest',
  JOIN_AND_CONTACT_REQUEST: 'App\\Notifications\\Admin\\NewSharingAndUserRequest',
  FAST_REQUEST: 'App\\Notifications\\Admin\\FastCheckout\\FastCheckoutSharingRequest',
  FAST_REQUEST_WITH_BUTTONS: 'App\\Notifications\\Admin\\FastCheckout\\FastCheckoutSharingRequestWithButtons',
  GROUP_INVITE: 'App\\Notifications\\Joiner\\NewSharingInvite',
  CONTACT_REQUEST: 'App\\Notifications\\NewContactRequest',
  RELATION_UPDATE: 'App\\Notifications\\NewUserRelationUpdate',
  GROUP_VALIDATION: 'App\\Notifications\\Admin\\FakeSharingRequest',
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];

const joinRequestTypes: readonly string[] = [
  NotificationType.JOIN_REQUEST,
  NotificationType.JOIN_AND_CONTACT_REQUEST,
  NotificationType.FAST_REQUEST,
  NotificationType.FAST_REQUEST_WITH_BUTTONS,
];
export const isJoinRequest = (type: string): boolean => joinRequestTypes.includes(type);

const answerableTypes: readonly string[] = Object.values(NotificationType);

export const canBeAnswered = (type: string): boolean => answerableTypes.includes(type);

/** Whether a notification is about contacts. Includes types that aren't listed above. */
export const isAboutContacts = (type: string): boolean => /Contact|User/.test(type);

type Id = number | string;

export interface NotificationItem {
  id: Id;
  type: string;
  createdAt?: string;
  data: {
    image?: string;
    /** May contain placeholders for other fields of this record. */
    text?: string;
    style?: string;
    userId?: Id;
    sharingPostId?: Id;
    sharingRequestId?: Id;
    sharingInviteId?: Id;
    [value: string]: unknown;
  };
}
