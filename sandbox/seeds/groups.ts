export const groupSeeds = () => ({
  /** Groups into which somebody came by an invitation link of their own. */
  selfInvites: [] as { accountId: number; postId: number; token: string }[],
  /** By account, the group whose streaming plan has to move to another one. */
  groupsToMigrate: {} as Record<number, number>,
});
