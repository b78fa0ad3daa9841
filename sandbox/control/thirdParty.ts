import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { refuse } from '../refuse.ts';
import type { ThirdPartyCall } from '../seeds/control.ts';
import { state } from '../state.ts';
import { maskSecrets } from './mask.ts';

const MAX_ENTRIES = 300;

/** Log of the app's calls to third-party services, reported by the simulated services in the browser. */
export const thirdPartyControl = new Hono<Env>()
  .get('/told', (c) => {
    const service = c.req.query('service');
    return c.json(state.told.filter((one) => !service || one.service === service));
  })
  .post('/told', async (c) => {
    const { service, command, data = null } = fieldsOf<ThirdPartyCall>(await c.req.json());
    if (!service || !command) refuse(400, 'Say which service was told what');
    state.told.unshift({ service, command, data: maskSecrets(data), at: Date.now() });
    state.told.splice(MAX_ENTRIES);
    return emptyResponse(c);
  });
