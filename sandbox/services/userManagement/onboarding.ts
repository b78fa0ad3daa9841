import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { refuse } from '../../refuse.ts';
import { signedIn } from '../../signedIn.ts';

export const onboarding = new Hono<Env>()
  .get('/getUserOnboarding', signedIn, (c) => c.json(c.var.account.onboarding))

  .post('/updateOnBoarding', signedIn, (c) => {
    const { column } = fieldsOf<{ column: string }>(c.var.body);
    if (!column) refuse(400, 'MISSING_COLUMN');
    c.var.account.onboarding[column] = new Date().toISOString();
    return emptyResponse(c);
  })

  .post('/firstTime', signedIn, (c) => {
    c.var.account.firstTime ??= new Date().toISOString();
    return emptyResponse(c);
  })

  .post('/updateFunnel', signedIn, (c) => {
    const { column } = fieldsOf<{ column: string }>(c.var.body);
    if (!column) refuse(400, 'MISSING_COLUMN');
    const { funnel } = c.var.account;
    funnel[column] = (funnel[column] ?? 0) + 1;
    return emptyResponse(c);
  })

  .get('/getServicesLikes', signedIn, (c) => c.json(c.var.account.serviceLikes))

  .post('/setServicesLikes', signedIn, (c) => {
    const { body } = c.var;
    if (!Array.isArray(body)) refuse(400, 'INVALID_LIKES');
    c.var.account.serviceLikes = body.map(String);
    return emptyResponse(c);
  });
