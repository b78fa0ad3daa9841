import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { controlApi } from './control/api.ts';
import { injectFaults } from './control/faults.ts';
import { controlPage } from './control/page.ts';
import { recordRequest } from './control/requests.ts';
import { experiencesPage } from './experiences/routes.ts';
import type { Env } from './http.ts';
import { thirdPartyServices } from './outside/routes.ts';
import { phoneView } from './phone/routes.ts';
import { abTests } from './services/abTests.ts';
import { billing } from './services/billing.ts';
import { feedback } from './services/feedback.ts';
import { financial } from './services/financial.ts';
import { general } from './services/general.ts';
import { helpDeskRelay } from './services/helpDeskRelay.ts';
import { network } from './services/network.ts';
import { notification } from './services/notification.ts';
import { retention } from './services/retention.ts';
import { userManagement } from './services/userManagement.ts';
import { state } from './state.ts';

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
  '/mv-help-desk': helpDeskRelay,
  '/_sandbox/outside': thirdPartyServices,
};

export const isSandboxPath = (path: string): boolean =>
  ['/_sandbox', ...Object.keys(services)].some((prefix) => path === prefix || path.startsWith(`${prefix}/`));

const openToOtherOrigins = cors({
  origin: '*',
  allowHeaders: ['Authorization', 'Content-Type', 'Captcha-Token', 'X-Requested-With', 'X-localization'],
});

/** The complete back end. Tests call `createSandbox().request(path)`, which needs no port. */
export function createSandbox(): Hono<Env> {
  const app = new Hono<Env>({
    // Some callers produce double slashes: the base URL ends with "/", and their path starts with one.
    getPath: (request) => new URL(request.url).pathname.replaceAll(/\/{2,}/g, '/').replace(/(.)\/$/, '$1'),
  });

  app.route('/_sandbox/api', controlApi);
  for (const prefix of Object.keys(services)) app.use(`${prefix}/*`, recordRequest);
  // Simulated failures affect all routes that are added below, and the app's files.
  app.use(injectFaults(app.fetch));

  app.route('/_sandbox', controlPage);
  app.route('/_sandbox', phoneView);
  app.route('/_sandbox', experiencesPage);
  for (const [prefix, service] of Object.entries(services)) {
    app.use(`${prefix}/*`, compress(), openToOtherOrigins);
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
