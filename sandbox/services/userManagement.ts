import { gatherTopics } from '../gatherTopics.ts';

/** Accounts, log-in, devices, contacts and shared credentials. */
export const userManagement = gatherTopics(import.meta.glob('./userManagement/*.ts', { eager: true }));
