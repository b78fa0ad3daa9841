import type { Context } from 'hono';

/** Sends a video, or the requested byte range. Some players require support for ranges. */
export function sendFilm(c: Context, base64: string): Response {
  const film = Buffer.from(base64, 'base64');
  const [, from = '', to = ''] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '') ?? [];
  const headers = {
    'Content-Type': 'video/mp4',
    'Accept-Ranges': 'bytes',
    'Cache-Control': 'public, max-age=86400',
  };
  if (!from) return c.body(film, 200, headers);
  const start = Number(from);
  const end = Math.min(to ? Number(to) : film.length - 1, film.length - 1);
  if (start > end) return c.body(null, 416, { 'Content-Range': `bytes */${film.length}` });
  const part = film.subarray(start, end + 1);
  return c.body(part, 206, { ...headers, 'Content-Range': `bytes ${start}-${end}/${film.length}` });
}
