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
  notifications: [
    {
      id: 7001,
      accountId: 200101,
      read: false,
      type: 'App\\Notifications\\NewContactRequest',
      createdAt: new Date(Date.now() - 40 * 60 * 1000).toISOString(),
      // biome-ignore lint/suspicious/noTemplateCurlyInString: the app fills these texts in
      data: { text: '${name} would like to be your contact', name: 'Marco Ferri', userId: 200102 },
    },
  ] as Notification[],
  /** The help desk's own id of each account that has written to it. */
  helpDeskIds: {} as Record<number, string>,
});
