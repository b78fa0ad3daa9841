import { accepted } from '../contract/feedback.ts';
import { loadTopics } from '../loadTopics.ts';

export const feedback = loadTopics(import.meta.glob('./feedback/*.ts', { eager: true }), accepted);
