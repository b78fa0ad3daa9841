import { accepted } from '../contract/network.ts';
import { loadTopics } from '../loadTopics.ts';

/** Groups, memberships and invitations. Older callers send the token without "Bearer". */
export const network = loadTopics(import.meta.glob('./network/*.ts', { eager: true }), accepted);
