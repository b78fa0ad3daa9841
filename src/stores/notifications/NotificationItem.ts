/** What waits for a yes or no, by the name that the service gives it. */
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

/** Somebody asks the owner of a group to be let in. */
const joinRequests: readonly string[] = [
  NotificationType.JOIN_REQUEST,
  NotificationType.JOIN_AND_CONTACT_REQUEST,
  NotificationType.FAST_REQUEST,
  NotificationType.FAST_REQUEST_WITH_BUTTONS,
];
export const isToJoin = (type: string): boolean => joinRequests.includes(type);

const answerable: readonly string[] = Object.values(NotificationType);

/** The service has more kinds than the app tells apart: all others are news. */
export const canBeAnswered = (type: string): boolean => answerable.includes(type);

/** Whether a message, of these kinds or another, is about what people are to each other. */
export const isAboutContacts = (type: string): boolean => /Contact|User/.test(type);

type Id = number | string;

export interface NotificationItem {
  id: Id;
  /** One of `NotificationType`, or any other kind. */
  type: string;
  createdAt?: string;
  data: {
    image?: string;
    /** With placeholders that name other fields of this record. */
    text?: string;
    style?: string;
    userId?: Id;
    sharingPostId?: Id;
    sharingRequestId?: Id;
    sharingInviteId?: Id;
    [value: string]: unknown;
  };
}
