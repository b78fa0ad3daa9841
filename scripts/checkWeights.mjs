// Judges the build by what it costs a phone: which modules come with the log-in, and what one file of code weighs.
// What a browser really loads until a screen can be used is measured by e2e/weight.test.ts.
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** In KB, as the browser loads it. The libraries that every screen stands on are one file, and weigh more. */
const FILE_LIMIT = 50;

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
  'src/kit/page/(places|RouterRedirect)',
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
for (const { name, file } of Object.values(manifest)) {
  if (name === 'libraries' || !file.endsWith('.js')) continue;
  const size = gzipSync(readFileSync(`build/app/${file}`)).length / 1024;
  if (size > FILE_LIMIT) faults.push(`${file} weighs ${size.toFixed(1)} of ${FILE_LIMIT} KB`);
}

for (const fault of faults) console.error(`Too heavy: ${fault}`);
process.exit(faults.length ? 1 : 0);
