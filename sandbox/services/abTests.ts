import { Hono } from 'hono';
import { acceptedRequests } from '../contract/abTests.ts';
import { requestChecks } from '../contract/requestChecks.ts';
import type { Env } from '../http.ts';
import { refuse } from '../refuse.ts';
import { signedIn } from '../signedIn.ts';
import { state } from '../state.ts';

const assignmentsOf = (accountId: number) =>
  Object.entries({ ...state.experiments, ...state.variants[accountId] }).map(([name, variant]) => ({
    name,
    variant,
  }));

export const abTests = new Hono<Env>()
  .route('/', requestChecks(acceptedRequests))
  .get('/user-experiments', signedIn, (c) => c.json(assignmentsOf(c.var.account.id)))

  .get('/user-experiments/:name', signedIn, (c) =>
    c.json(
      assignmentsOf(c.var.account.id).find(({ name }) => name === c.req.param('name')) ??
        refuse(404, 'EXPERIMENT_NOT_FOUND'),
    ),
  );
