import { Hono } from 'hono';
import type { Env } from '../http.ts';
import { disablePhoneView, enablePhoneView, isPhoneView } from './injectShell.ts';
import { phoneScript } from './script.ts';
import switchPage from './switch.html?raw';

export const phoneView = new Hono<Env>()
  .get('/phone', (c) => {
    enablePhoneView(c);
    return c.html(switchPage);
  })
  .get('/browser', (c) => {
    disablePhoneView(c);
    return c.html(switchPage);
  })
  // The script is empty in the browser view, because the dev server adds it to every page.
  .get('/phone/shell.js', (c) =>
    c.body(isPhoneView(c.req.raw) ? phoneScript : '', 200, {
      'Content-Type': 'text/javascript; charset=utf-8',
      'Cache-Control': 'no-store',
    }),
  );
