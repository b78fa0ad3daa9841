import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../http.ts';
import { refuse } from '../refuse.ts';
import { state } from '../state.ts';

export const guestControl = new Hono<Env>()
  .get('/guests', (c) => c.json({ country: state.guestCountry }))
  .post('/guests', async (c) => {
    const { country } = fieldsOf<{ country: string }>(await c.req.json());
    if (country === undefined)
      refuse(400, 'A country has two letters; an empty text stands for an unknown one');
    state.guestCountry = country;
    return emptyResponse(c);
  });
