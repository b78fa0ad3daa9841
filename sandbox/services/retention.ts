import { gatherTopics } from '../gatherTopics.ts';

/** Promotions, referrals and where users come from. */
export const retention = gatherTopics(import.meta.glob('./retention/*.ts', { eager: true }));
