import type { Context } from 'hono';
import { deleteCookie, setCookie } from 'hono/cookie';

const SHELL_COOKIE = 'sandbox-phone';
export const SHELL_ADDRESS = '/_sandbox/phone/shell.js';

export const isPhone = ({ headers }: Request): boolean =>
  (headers.get('cookie') ?? '').split('; ').includes(`${SHELL_COOKIE}=1`);

/** Puts the phone's plugins into the host page, before anything of the app runs, while the visitor uses the shell. */
export const injectShell = (html: string, request: Request): string =>
  isPhone(request) ? html.replace('<head>', `<head><script src="${SHELL_ADDRESS}"></script>`) : html;

/** From now on the visitor's pages run as on a phone, or as in a browser again. */
export const becomePhone = (c: Context) => setCookie(c, SHELL_COOKIE, '1', { path: '/', sameSite: 'Lax' });
export const becomeBrowser = (c: Context) => deleteCookie(c, SHELL_COOKIE, { path: '/' });
