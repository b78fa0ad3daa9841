import { Hono } from 'hono';
import { done, type Env, fieldsOf } from '../../env.ts';
import { imageAddress } from '../../shapes/pictures.ts';
import { signedInBare } from '../../signedIn.ts';
import { state } from '../../state.ts';

export const marketing = new Hono<Env>()
  .post('/advertising/getBanner', signedInBare, (c) => {
    const { siteContext, keywords } = fieldsOf<{ siteContext: string; keywords: string[] | null }>(
      c.var.body,
    );
    const words = (keywords ?? []).map((word) => word.toLowerCase());
    const advert = state.adverts.find(
      (one) =>
        one.siteContext === siteContext &&
        (one.keywords.length === 0 || one.keywords.some((word) => words.includes(word))),
    );
    const banners = Object.entries(advert?.images ?? {}).map(([platform, path]) => ({
      platform,
      images: [imageAddress(path)],
      link: advert && new URL(c.req.url).origin + advert.link,
    }));
    return c.json({ headers: [], banners, footers: [] });
  })

  /** Requires no sign-in, because guests open shared links, too. */
  .post('/userTracker/trackLoop', (c) => {
    state.trackedMovements.push(c.var.body);
    return done(c);
  })
  .post('/userTracker/trackUserMovements', signedInBare, (c) => {
    state.trackedMovements.push(c.var.body);
    return done(c);
  });
