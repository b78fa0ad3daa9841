import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { injectFaults } from './control/faults.ts';
import { recordRequest } from './control/requests.ts';
import type { Env } from './env.ts';
import { abTests } from './services/abTests.ts';
import { billing } from './services/billing.ts';
import { feedback } from './services/feedback.ts';
import { financial } from './services/financial.ts';
import { general } from './services/general.ts';
import { network } from './services/network.ts';
import { notification } from './services/notification.ts';
import { retention } from './services/retention.ts';
import { userManagement } from './services/userManagement.ts';
import { state } from './state.ts';

/** Each service of the back end under the prefix at which the app calls it. */
const services: Record<string, Hono<Env>> = {
  '/v1': general,
  '/mv-ums/ums': userManagement,
  '/mv-network/network': network,
  '/mv-financial/financial': financial,
  '/mv-retention/retention': retention,
  '/mv-billing/billing': billing,
  '/mv-notification/notification': notification,
  '/mv-feedback/feedback': feedback,
  '/mv-ab-test/ab': abTests,
};

/** The whole back end. `createSandbox().request(path)` answers without a port. */
export function createSandbox(): Hono<Env> {
  const app = new Hono<Env>({
    // Callers write paths with and without a leading "/" behind a base that ends with one.
    getPath: (request) => new URL(request.url).pathname.replaceAll(/\/{2,}/g, '/'),
  });

  for (const [prefix, service] of Object.entries(services)) {
    app.use(`${prefix}/*`, recordRequest, injectFaults);
    app.route(prefix, service);
    app.all(`${prefix}/*`, (c) => {
      const call = `${c.req.method} ${c.req.path}`;
      if (!state.missing.includes(call)) state.missing.push(call);
      return c.json({ message: 'NOT_IN_THE_SANDBOX', code: 'NOT_FOUND' }, 404);
    });
  }

  app.onError((failure, c) => {
    if (failure instanceof HTTPException) return failure.getResponse();
    console.error(failure);
    return c.json({ message: 'INTERNAL_ERROR', code: 'INTERNAL_ERROR' }, 500);
  });
  return app;
}
