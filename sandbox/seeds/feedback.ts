export interface GroupFeedback {
  sharingPostId: number;
  /** Omitted if the app doesn't know the group's plan. */
  serviceId?: number;
  action: 'quit' | 'refund';
  questions: { questionsTag: string; response: unknown }[];
}

export const feedbackSeeds = () => ({
  clientLogs: [] as unknown[],
  appRatings: {} as Record<number, number>,
  groupFeedback: [] as { accountId: number; feedback: GroupFeedback }[],
});
