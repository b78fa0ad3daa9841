// Judges the build by what it costs a phone: which modules come with the log-in, and what the code of one screen weighs.
// What a browser really loads until a screen can be used is measured by e2e/weight.test.ts.
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** In KB, as the browser loads it. */
const SCREEN_LIMIT = 60;

/** The rooms and packages that the log-in is made of. Anything else comes with the screen that needs it. */
const LOG_IN = [
  'src/app/',
  'src/auth/',
  'src/device/',
  'src/i18n/',
  'src/icons/',
  'src/kit/(?!MomentStore)[^/]*$',
  'src/kit/hooks/',
  'src/kit/(buttons|fields|messages|overlays|styles)/',
  'src/kit/cache/attempts',
  'src/kit/page/(places|Redirect)',
  'src/lib/',
  'src/promo/(routes|PromoTracking|RedirectToInvitation)',
  'src/services/([^/]*$|recorder/SessionRecorder)',
  'src/services/groups/PromoToken',
  'src/stores/(attribution|auth|user)/',
  'src/stores/money/Requirements',
  'src/stores/(App|Header|Landing|Loader|Market|Modal|Navigation|Snackbar|Toast|Tracking|User)',
  'src/stores/[a-z][^/]*$',
  'src/ui/(buttons|messages|microFrontend|overlays|page|text)/',
  'src/ui/fields/(PasswordField|birthday|dateParts|rule)',
  'src/ui/pictures/laterPicture',
  'src/[^/]+/(routes|guestRoutes)',
  'src/mf-auth/devices/devicesPath',
  'node_modules/(@capacitor|mobx|mobx-react-lite|react|react-dom|react-router|scheduler)/',
].map((room) => new RegExp(`^${room}`));

const faults = [];

const importersOf = JSON.parse(readFileSync('build/log-in.json', 'utf8'));
const belongs = (module) => module in importersOf && LOG_IN.some((room) => room.test(module));
for (const [module, importers] of Object.entries(importersOf)) {
  // What an intruder brings along goes with it.
  const door = importers.find(belongs);
  if (door && !belongs(module)) faults.push(`${module} has got into the log-in, through ${door}`);
}

const manifest = JSON.parse(readFileSync('build/manifest.build.json', 'utf8'));
for (const [module, { isDynamicEntry, file }] of Object.entries(manifest)) {
  if (!isDynamicEntry || !file.endsWith('.js')) continue;
  const size = gzipSync(readFileSync(`build/app/${file}`)).length / 1024;
  if (size > SCREEN_LIMIT) faults.push(`${module} weighs ${size.toFixed(1)} of ${SCREEN_LIMIT} KB`);
}

for (const fault of faults) console.error(`Too heavy: ${fault}`);
process.exit(faults.length ? 1 : 0);
