import { gatherTopics } from '../gatherTopics.ts';

/** Cards, the wallet, and what the payment provider wants to know. */
export const financial = gatherTopics(import.meta.glob('./financial/*.ts', { eager: true }));
