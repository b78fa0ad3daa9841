export const feedbackSeeds = () => ({
  /** Errors that the app reported about itself. */
  clientLogs: [] as unknown[],
  /** Stars, from 1 to 5, that members gave to the owners of their groups. */
  ownerRatings: [
    { ownerId: 200101, raterId: 200102, stars: 5 },
    { ownerId: 200101, raterId: 200103, stars: 4 },
  ],
  /** Stars for the app itself, by account. */
  appRatings: {} as Record<number, number>,
});
