import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import type { Context } from 'hono';
import { buildSettings } from '../settings.config.ts';
import type { Env } from './http.ts';
import { injectShell } from './phone/injectShell.ts';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Files with a content hash in their name, which browsers may cache forever. */
const HASHED = /^\/(static|texts|mf-[a-z]+)\/.*-[\w-]{8}\.\w+$/;

const ENCODINGS = [
  { name: 'br', ending: '.br' },
  { name: 'gzip', ending: '.gz' },
];

function cacheControl(path: string): string {
  if (HASHED.test(path)) return 'public, max-age=31536000, immutable';
  // These files determine the version of the app, so browsers revalidate them on each request.
  return /\.(html|js|json)$/.test(path) ? 'no-cache' : 'public, max-age=3600';
}

/**
 * Prevents other sites from framing the app, and browsers from running files of other types as scripts. There
 * is no `script-src`, as the site tag loads further scripts from other origins.
 */
const SECURITY_HEADERS = {
  'Content-Security-Policy': "base-uri 'self'; object-src 'none'; frame-ancestors 'self'",
  'X-Frame-Options': 'SAMEORIGIN',
  'X-Content-Type-Options': 'nosniff',
};

/** Serves a built app. Paths without a file extension return the host page, so that deep links work. */
export function appFiles(folder: string) {
  const root = resolve(folder);
  const { BASENAME } = buildSettings(process.env);

  const read = (path: string) => readFile(join(root, path)).catch(() => undefined);

  return async (c: Context<Env>) => {
    if (!`${c.req.path}/`.startsWith(`${BASENAME}/`)) {
      const { pathname, search } = new URL(c.req.url);
      return c.redirect(BASENAME + pathname + search);
    }
    const requestPath = c.req.path.slice(BASENAME.length);
    const path = extname(requestPath) ? requestPath : '/index.html';
    if (!join(root, path).startsWith(root + sep)) return c.notFound();

    const headers: Record<string, string> = {
      ...SECURITY_HEADERS,
      'Content-Type': TYPES[extname(path)] ?? 'application/octet-stream',
      'Cache-Control': cacheControl(path),
      Vary: 'Accept-Encoding',
    };
    if (path === '/index.html') {
      const page = String((await read(path)) ?? '');
      const withShell = injectShell(page, c.req.raw);
      if (withShell !== page) return c.body(withShell, 200, headers);
    }
    const accepted = c.req.header('Accept-Encoding') ?? '';
    for (const { name, ending } of ENCODINGS) {
      const compressedFile = accepted.includes(name) && (await read(path + ending));
      if (compressedFile) return c.body(compressedFile, 200, { ...headers, 'Content-Encoding': name });
    }
    const file = await read(path);
    return file ? c.body(file, 200, headers) : c.notFound();
  };
}
