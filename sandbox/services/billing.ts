import { gatherTopics } from '../gatherTopics.ts';

export const billing = gatherTopics(import.meta.glob('./billing/*.ts', { eager: true }));
