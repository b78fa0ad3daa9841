import { accepted } from '../contract/financial.ts';
import { loadTopics } from '../loadTopics.ts';

export const financial = loadTopics(import.meta.glob('./financial/*.ts', { eager: true }), accepted);
