import { gatherTopics } from '../gatherTopics.ts';

export const retention = gatherTopics(import.meta.glob('./retention/*.ts', { eager: true }));
