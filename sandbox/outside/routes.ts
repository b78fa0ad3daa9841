import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { type Env, ipAddressOf } from '../http.ts';
import { state } from '../state.ts';
import { bank } from './bank.ts';
import cat from './cat.svg?raw';
import { images } from './images/routes.ts';
import { paymentProvider } from './payment.ts';
import { receipts } from './receipts.ts';
import referralFilm from './referral.mp4?inline';
import accountPicker from './scripts/accounts.js?raw';
import affiliate from './scripts/affiliate.js?raw';
import apple from './scripts/apple.js?raw';
import captcha from './scripts/captcha.js?raw';
import facebook from './scripts/facebook.js?raw';
import google from './scripts/google.js?raw';
import payment from './scripts/payment.js?raw';
import paymentBank from './scripts/payment-bank.js?raw';
import paymentErrors from './scripts/payment-errors.js?raw';
import paymentFields from './scripts/payment-fields.js?raw';
import places from './scripts/places.js?raw';
import push from './scripts/push.js?raw';
import pushConnection from './scripts/push-line.js?raw';
import pushWorker from './scripts/push-worker.js?raw';
import recorder from './scripts/recorder.js?raw';
import referralWidget from './scripts/referral-widget.js?raw';
import siteTag from './scripts/site-tag.js?raw';
import supportChat from './scripts/support-chat.js?raw';
import tellSandbox from './scripts/tell.js?raw';
import { sendFilm } from './sendFilm.ts';

const ONE_PIXEL = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');

const script =
  (...texts: string[]) =>
  (c: Context) =>
    c.body(texts.join('\n'), 200, { 'Content-Type': 'text/javascript; charset=utf-8' });

const onePixel = (c: Context) =>
  c.body(ONE_PIXEL, 200, { 'Content-Type': 'image/gif', 'Cache-Control': 'no-store' });

/** Stand-ins for third-party services. The app's default settings point here. */
export const thirdPartyServices = new Hono<Env>()
  .route('/images', images)
  .get('/status/app.json', (c) => c.json({ status: state.appStatus }))
  .get('/probe.gif', onePixel)
  .get('/pixel.gif', onePixel)
  .get('/ip', (c) => c.json({ ip: ipAddressOf(c.env) }))
  /** IP geolocation service: returns the country as plain text. Requires a token. */
  .get('/ip/country', (c) =>
    c.req.query('token') ? c.text(`${state.guestCountry}\n`) : c.text('No token', 403),
  )
  /** The app detects ad blockers by loading this script. A fault on this path simulates an ad blocker. */
  .get('/ads/banner.js', script(''))
  .get('/referral-widget.js', script(tellSandbox, referralWidget))
  .get('/affiliate.js', script(affiliate))
  .get('/support-chat.js', script(supportChat))
  .get('/push.js', script(tellSandbox, pushConnection, push))
  .get('/push-worker.js', script(pushWorker))
  .get('/site-tag.js', script(tellSandbox, siteTag))
  .get('/recorder.js', script(tellSandbox, recorder))
  .get('/captcha.js', script(captcha))
  .get('/places.js', script(places))
  .get('/payment.js', script(paymentErrors, paymentFields, paymentBank, payment))
  .route('/payment', paymentProvider)
  .route('/receipts', receipts)
  .route('/bank', bank)
  .get('/google.js', script(accountPicker, google))
  .get('/facebook.js', script(accountPicker, facebook))
  .get('/apple.js', script(accountPicker, apple))

  .get('/people/:provider', (c) => {
    const people = state.socialPeople.filter(({ provider }) => provider === c.req.param('provider'));
    return c.json(
      people.map((person) => ({
        ...person,
        hasAccount: state.accounts.some(({ email }) => email === person.email),
      })),
    );
  })
  .get('/pictures/v1/images/search', (c) => c.json([{ url: new URL('../../cat.svg', c.req.url).href }]))
  .get('/referral/welcome.mp4', (c) => {
    const [, film = ''] = referralFilm.split(',');
    return sendFilm(c, film);
  })
  .get('/pictures/cat.svg', (c) => c.body(cat, 200, { 'Content-Type': 'image/svg+xml' }))

  /** Any page outside the app, such as the public web site, an app store or a partner. Shows its path. */
  .get('/site/*', (c) => {
    const { pathname, search } = new URL(c.req.url);
    return c.html(html`<!doctype html>
<html lang="en">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <title>Outside Mivelo</title>
  <body style="max-width: 40rem; margin: 10vh auto; padding: 0 16px; font: 18px/1.5 system-ui; color: #2b2a33">
    <h1>You have left the app</h1>
    <p>In production this is a page of the public web site:</p>
    <p><code style="overflow-wrap: anywhere">${pathname.replace(/^.*\/site/, '')}${search}</code></p>
    <p><a href="/" style="color: #6a3ff2">Back to Mivelo</a></p>
  </body>
</html>`);
  });
