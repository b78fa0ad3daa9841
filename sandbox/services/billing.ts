import { accepted } from '../contract/billing.ts';
import { loadTopics } from '../loadTopics.ts';

export const billing = loadTopics(import.meta.glob('./billing/*.ts', { eager: true }), accepted);
