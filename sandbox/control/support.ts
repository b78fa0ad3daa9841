import { Hono } from 'hono';
import type { Env } from '../http.ts';
import { state } from '../state.ts';
import { findAccount, findGroup } from '../world/find.ts';

export const supportControl = new Hono<Env>()
  .get('/tickets', (c) =>
    c.json(state.tickets.map((one) => ({ ...one, email: findAccount(one.accountId).email }))),
  )
  .get('/feedback', (c) =>
    c.json(
      state.groupFeedback.map(({ accountId, feedback }) => ({
        ...feedback,
        email: findAccount(accountId).email,
        title: findGroup(feedback.sharingPostId).title,
      })),
    ),
  );
