import { gatherTopics } from '../gatherTopics.ts';

/** Cards, wallet, payouts and identity verification. */
export const financial = gatherTopics(import.meta.glob('./financial/*.ts', { eager: true }));
