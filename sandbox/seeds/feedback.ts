export const feedbackSeeds = () => ({
  /** Errors that the app reported about itself. */
  clientLogs: [] as unknown[],
  /** Stars for the app itself, by account. */
  appRatings: {} as Record<number, number>,
  /** Why people left groups, or wanted a share back. */
  groupFeedback: [] as { accountId: number; feedback: unknown }[],
});
