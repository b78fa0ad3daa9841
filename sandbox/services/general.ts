import { gatherTopics } from '../gatherTopics.ts';

/** The older general API: endpoints that haven't moved to a service of their own. */
export const general = gatherTopics(import.meta.glob('./general/*.ts', { eager: true }));
