import { feedbackClient } from '../clients';

/** Average ratings by the owner's id. Owners without ratings are missing. */
export type StarsByOwner = Record<number, { stars: number }>;

export const findOwnerStars = (adminIds: readonly number[]) =>
  feedbackClient.post<StarsByOwner>('/rating/findByAdminIds', adminIds);
