import { Hono } from 'hono';
import type { Env } from '../env.ts';
import { account } from './userManagement/account.ts';
import { cellphone } from './userManagement/cellphone.ts';
import { configuration } from './userManagement/configuration.ts';
import { devices } from './userManagement/devices.ts';
import { emailLinks } from './userManagement/emailLinks.ts';
import { onboarding } from './userManagement/onboarding.ts';
import { signIn } from './userManagement/signIn.ts';
import { signUp } from './userManagement/signUp.ts';

/** The largest service, a file a topic. */
export const userManagement = new Hono<Env>()
  .route('/', signIn)
  .route('/', signUp)
  .route('/', emailLinks)
  .route('/', account)
  .route('/', cellphone)
  .route('/', devices)
  .route('/', onboarding)
  .route('/', configuration);
