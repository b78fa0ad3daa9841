import { createMiddleware } from 'hono/factory';
import type { Env } from './http.ts';
import { refuse } from './refuse.ts';
import { state } from './state.ts';

/** Requires an unused captcha token that is still valid, if the captcha is enabled for the form. */
export const captcha = (form: 'login' | 'cardForm') =>
  createMiddleware<Env>(async (c, next) => {
    if (Number(state.configurations[`frontEnd.public.${form}.recaptcha.enabled`]) > 0) {
      const token = c.req.header('Captcha-Token') ?? '';
      const [kind, expiry] = token.split('-');
      const isValid = kind === 'captcha' && Number(expiry) > Date.now();
      if (!isValid || state.usedCaptchas.includes(token)) refuse(400, 'INVALID_CAPTCHA');
      state.usedCaptchas.push(token);
    }
    await next();
  });
