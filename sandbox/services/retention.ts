import { gatherTopics } from '../gatherTopics.ts';

/** Promotions, referrals and marketing campaigns. */
export const retention = gatherTopics(import.meta.glob('./retention/*.ts', { eager: true }));
