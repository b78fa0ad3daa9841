export interface GroupFeedback {
  sharingPostId: number;
  /** Omitted if the app doesn't know the group's plan. */
  serviceId?: number;
  action: 'quit' | 'refund';
  questions: { questionsTag: string; response: unknown }[];
}

export const feedbackSeeds = () => ({
  /** Errors that the app reported. */
  clientLogs: [] as unknown[],
  /** Star ratings of the app, by account. */
  appRatings: {} as Record<number, number>,
  /** Reasons why users left groups or requested refunds. */
  groupFeedback: [] as { accountId: number; feedback: GroupFeedback }[],
});
