export interface GroupFeedback {
  sharingPostId: number;
  /** Missing where the app doesn't know the group's plan. */
  serviceId?: number;
  action: 'quit' | 'refund';
  questions: { questionsTag: string; response: unknown }[];
}

export const feedbackSeeds = () => ({
  /** Errors that the app reported about itself. */
  clientLogs: [] as unknown[],
  /** Stars for the app itself, by account. */
  appRatings: {} as Record<number, number>,
  /** Why people left groups, or wanted a share back. */
  groupFeedback: [] as { accountId: number; feedback: GroupFeedback }[],
});
