import { Hono } from 'hono';
import type { Env } from '../env.ts';
import { account } from './userManagement/account.ts';
import { configuration } from './userManagement/configuration.ts';
import { signIn } from './userManagement/signIn.ts';

export const userManagement = new Hono<Env>()
  .route('/', signIn)
  .route('/', account)
  .route('/', configuration);
