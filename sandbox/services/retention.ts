import { loadTopics } from '../loadTopics.ts';

export const retention = loadTopics(import.meta.glob('./retention/*.ts', { eager: true }));
