import { gatherTopics } from '../gatherTopics.ts';

/** The older general API: what has not moved to a service of its own. */
export const general = gatherTopics(import.meta.glob('./general/*.ts', { eager: true }));
