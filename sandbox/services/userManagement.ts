import { gatherTopics } from '../gatherTopics.ts';

/** Accounts, ways in, devices, and what people share with each other. */
export const userManagement = gatherTopics(import.meta.glob('./userManagement/*.ts', { eager: true }));
