import { accepted } from '../contract/general.ts';
import { loadTopics } from '../loadTopics.ts';

/** The older general API: endpoints that haven't moved to a service of their own. */
export const general = loadTopics(import.meta.glob('./general/*.ts', { eager: true }), accepted);
