import { accepted } from '../contract/retention.ts';
import { loadTopics } from '../loadTopics.ts';

export const retention = loadTopics(import.meta.glob('./retention/*.ts', { eager: true }), accepted);
