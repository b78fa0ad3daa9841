import { gatherTopics } from '../gatherTopics.ts';

/** Receipts and the feature store. */
export const billing = gatherTopics(import.meta.glob('./billing/*.ts', { eager: true }));
