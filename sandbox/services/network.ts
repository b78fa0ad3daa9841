import { gatherTopics } from '../gatherTopics.ts';

/** Groups and everything between their people. Older callers send the token without "Bearer". */
export const network = gatherTopics(import.meta.glob('./network/*.ts', { eager: true }));
