import { Hono } from 'hono';
import type { Env } from '../env.ts';
import { becomeBrowser, becomePhone, isPhone } from './injectShell.ts';
import { phoneScript } from './script.ts';
import switchPage from './switch.html?raw';

/** Opens the app as on a phone, or as in a browser again. */
export const phone = new Hono<Env>()
  .get('/phone', (c) => {
    becomePhone(c);
    return c.html(switchPage);
  })
  .get('/browser', (c) => {
    becomeBrowser(c);
    return c.html(switchPage);
  })
  // The dev server asks for the shell on every page, so a browser gets an empty one.
  .get('/phone/shell.js', (c) =>
    c.body(isPhone(c.req.raw) ? phoneScript : '', 200, {
      'Content-Type': 'text/javascript; charset=utf-8',
      'Cache-Control': 'no-store',
    }),
  );
