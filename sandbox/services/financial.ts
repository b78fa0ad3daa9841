import { gatherTopics } from '../gatherTopics.ts';

export const financial = gatherTopics(import.meta.glob('./financial/*.ts', { eager: true }));
