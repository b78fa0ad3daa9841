import { gatherTopics } from '../gatherTopics.ts';

/** Ratings, and the errors that the app reports about itself. */
export const feedback = gatherTopics(import.meta.glob('./feedback/*.ts', { eager: true }));
