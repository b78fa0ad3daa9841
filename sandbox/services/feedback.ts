import { gatherTopics } from '../gatherTopics.ts';

/** Ratings and client error logs. */
export const feedback = gatherTopics(import.meta.glob('./feedback/*.ts', { eager: true }));
