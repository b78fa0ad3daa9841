import { Hono } from 'hono';
import type { Env } from '../../http.ts';
import { signedIn } from '../../signedIn.ts';
import { state } from '../../state.ts';

export const configuration = new Hono<Env>()
  .get('/getConfigurations', signedIn, (c) => c.json(state.configurations))
  .get('/getPublicConfigurations', (c) =>
    c.json(
      Object.fromEntries(
        Object.entries(state.configurations).filter(([key]) => key.startsWith('frontEnd.public.')),
      ),
    ),
  )
  .get('/settings/getActiveCountries', (c) => c.json(state.activeCountries))
  .get('/settings/getActiveStates/:country', (c) =>
    c.json(state.activeStates[c.req.param('country').toUpperCase()] ?? []),
  );
