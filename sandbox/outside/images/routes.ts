/*
 * Serves the pictures, uploads and films of the sandbox over HTTP. Most handlers strip the file
 * extension, pass the name to a drawing function and send the SVG that it returns, or a 404 if
 * there is none. Uploads come from the shared `state`, and films are bundled with the code.
 */
import { Hono } from 'hono';
import defaultAvatar from '../../../src/kit/pictures/defaultAvatar.svg?raw';
import type { Env } from '../../http.ts';
import { state } from '../../state.ts';
import { sendFilm } from '../sendFilm.ts';
import { drawBanner, drawCover } from './cover.ts';
import { drawFace } from './face.ts';
import { drawInterest } from './interest.ts';
import { drawLogo } from './logo.ts';
import { drawMission } from './mission.ts';
import { drawScene } from './scene.ts';

/**
 * Loads every film at start as a data URL, keyed by its relative path.
 */
const films = import.meta.glob<string>('../films/*.mp4', {
  query: '?inline',
  import: 'default',
  eager: true,
});

/**
 * Drawings depend on little but their name, so browsers may keep them for a day (86400 seconds).
 */
const svgHeaders = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' };

export const images = new Hono<Env>()
  .get('/avatars/default-avatar.png', (c) => c.body(defaultAvatar, 200, svgHeaders))
  .get('/avatars/:name{.+\\.svg}', (c) => c.body(drawFace(c.req.param('name')), 200, svgHeaders))

  .get('/missions/:name', (c) => {
    const drawing = drawMission(c.req.param('name').replace(/\.svg$/, ''));
    return drawing ? c.body(drawing, 200, svgHeaders) : c.notFound();
  })

  .get('/interests/:name', (c) => {
    // The path ends in .png, but the body is SVG. Browsers go by the `Content-Type` header.
    const drawing = drawInterest(c.req.param('name').replace(/\.png$/, ''));
    return drawing ? c.body(drawing, 200, svgHeaders) : c.notFound();
  })

  .get('/uploads/:id', (c) => {
    const upload = state.uploads[`uploads/${c.req.param('id')}`];
    if (!upload) return c.notFound();
    // `nosniff` makes the browser keep to the stored type instead of guessing one from the bytes.
    const headers = { 'Content-Type': upload.type, 'X-Content-Type-Options': 'nosniff' };
    return c.body(upload.bytes, 200, headers);
  })

  .get('/experiences/:name{.+\\.mp4}', (c) => {
    // A data URL has its content after the first comma. An unknown film gives an empty list, so
    // `film` is undefined.
    const [, film] = films[`../films/${c.req.param('name')}`]?.split(',') ?? [];
    return film ? sendFilm(c, film) : c.notFound();
  })
  .get('/experiences/:name', (c) => {
    const drawing = drawScene(c.req.param('name').replace(/\.svg$/, ''));
    return drawing ? c.body(drawing, 200, svgHeaders) : c.notFound();
  })

  .get('/logos/:name', (c) => {
    const drawing = drawLogo(c.req.param('name').replace(/\.svg$/, ''));
    return drawing ? c.body(drawing, 200, svgHeaders) : c.notFound();
  })

  .get('/banners/:name', (c) => {
    const name = c.req.param('name').replace(/\.\w+$/, '');
    return c.body(drawBanner(name), 200, svgHeaders);
  })
  .get('/:folder{covers|services}/:name', (c) => {
    const name = c.req.param('name').replace(/\.\w+$/, '');
    // For "netflix-2" the service is looked up as "netflix", while `drawCover` still gets the full
    // name.
    const service = state.services.find(({ tag }) => tag === name.replace(/-\d+$/, ''));
    const format = c.req.param('folder') === 'covers' ? 'cover' : 'tile';
    return c.body(drawCover(name, format, service?.categories[0]), 200, svgHeaders);
  });
