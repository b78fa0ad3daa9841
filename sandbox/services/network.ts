import { gatherTopics } from '../gatherTopics.ts';

/** Groups, memberships and invitations. Older callers send the token without "Bearer". */
export const network = gatherTopics(import.meta.glob('./network/*.ts', { eager: true }));
