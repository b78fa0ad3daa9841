import { feedbackClient } from '../clients';

/** Averages by the owner's id. Who was never rated isn't among them. */
export type StarsByOwner = Record<number, { stars: number }>;

/** What members think of those who run groups. */
export const findOwnerStars = (adminIds: readonly number[]) =>
  feedbackClient.post<StarsByOwner>('/rating/findByAdminIds', adminIds);
