import { accepted } from '../contract/userManagement.ts';
import { loadTopics } from '../loadTopics.ts';

export const userManagement = loadTopics(
  import.meta.glob('./userManagement/*.ts', { eager: true }),
  accepted,
);
