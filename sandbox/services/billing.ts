import { gatherTopics } from '../gatherTopics.ts';

/** Receipts, and the store of extra features. */
export const billing = gatherTopics(import.meta.glob('./billing/*.ts', { eager: true }));
