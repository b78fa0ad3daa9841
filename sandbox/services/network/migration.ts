import { Hono } from 'hono';
import { type Env, fieldsOf } from '../../http.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';
import { isMigrating, migrate } from '../../world/migration.ts';

/** Migration of an older streaming group to a plan that is still sold. */
export const migration = new Hono<Env>()
  .get('/utilities/migrate/hasNetflixToMigrate', signedInWithBareToken, (c) =>
    c.json({ hasNetflixToMigrate: state.groupsToMigrate[c.var.account.id] ?? null }),
  )
  .post('/utilities/migrate/netflix', signedInWithBareToken, (c) => {
    const input = fieldsOf<{ postId: number; destinationServiceId: number; joinersToMigrate: number[] }>(
      c.var.body,
    );
    const { postId, destinationServiceId, joinersToMigrate = [] } = input;
    return c.json({ result: migrate(c.var.account, postId, destinationServiceId, joinersToMigrate) });
  })
  .get('/utilities/migrate/netflix/check', signedInWithBareToken, (c) =>
    c.json(isMigrating(Number(c.req.query('postId')))),
  );
