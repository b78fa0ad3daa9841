export interface Notification {
  id: number;
  accountId: number;
  read: boolean;
  /** The class name by which the app chooses what a press does. */
  type: string;
  createdAt: string;
  data: Record<string, string | number>;
}

export const notificationSeeds = () => ({
  /** The help desk's own id of each account that has written to it. */
  helpDeskIds: {} as Record<number, string>,
});
