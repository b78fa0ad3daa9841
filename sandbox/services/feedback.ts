import { gatherTopics } from '../gatherTopics.ts';

export const feedback = gatherTopics(import.meta.glob('./feedback/*.ts', { eager: true }));
