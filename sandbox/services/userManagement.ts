import { gatherTopics } from '../gatherTopics.ts';

export const userManagement = gatherTopics(import.meta.glob('./userManagement/*.ts', { eager: true }));
