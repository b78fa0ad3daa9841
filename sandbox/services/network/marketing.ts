import { Hono } from 'hono';
import { type Env, emptyResponse, fieldsOf } from '../../http.ts';
import { imageUrl } from '../../shapes/pictures.ts';
import { signedInWithBareToken } from '../../signedIn.ts';
import { state } from '../../state.ts';

export const marketing = new Hono<Env>()
  .post('/advertising/getBanner', signedInWithBareToken, (c) => {
    const { siteContext, keywords } = fieldsOf<{ siteContext: string; keywords: string[] | null }>(
      c.var.body,
    );
    const words = (keywords ?? []).map((word) => word.toLowerCase());
    const advert = state.adverts.find(
      (candidate) =>
        candidate.siteContext === siteContext &&
        (candidate.keywords.length === 0 || candidate.keywords.some((word) => words.includes(word))),
    );
    const banners = Object.entries(advert?.images ?? {}).map(([platform, path]) => ({
      platform,
      images: [imageUrl(path)],
      link: advert && new URL(c.req.url).origin + advert.link,
    }));
    return c.json({ headers: [], banners, footers: [] });
  })

  /** Requires no sign-in, because guests open shared links, too. */
  .post('/userTracker/trackLoop', (c) => {
    state.trackedMovements.push(c.var.body);
    return emptyResponse(c);
  })
  .post('/userTracker/trackUserMovements', signedInWithBareToken, (c) => {
    state.trackedMovements.push(c.var.body);
    return emptyResponse(c);
  });
