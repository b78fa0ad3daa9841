export interface Notification {
  id: number;
  accountId: number;
  read: boolean;
  /** Class name that determines what the app does when the notification is pressed. */
  type: string;
  createdAt: string;
  data: Record<string, string | number>;
}

export const notificationSeeds = () => ({
  helpDeskIds: {} as Record<number, string>,
});
