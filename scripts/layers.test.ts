import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, test } from 'vitest';

/** Each room of `src` with those that it may import from, besides itself. A new feature is one word in `features`. */
const features = [
  'auth',
  'groups',
  'checkout',
  'create',
  'wallet',
  'payout',
  'social',
  'account',
  'promo',
  'welcome',
];
const ground = ['lib', 'services', 'device'];
const shared = [...ground, 'icons', 'kit'];
const belowFeatures = [...shared, 'i18n', 'stores', 'ui'];

/** Where a micro-frontend stands in the app is the app's matter: these files of its folder belong to the host. */
const isHostPart = (file: string) => /^mf-[a-z]+\/(routes|guestRoutes)(\.tsx)?$/.test(file);

function mayImport(folder: string, file: string): string[] {
  if (isHostPart(file)) return belowFeatures;
  if (folder.startsWith('mf-')) return shared;
  if (features.includes(folder)) return [...belowFeatures, 'card'];
  const rooms: Record<string, string[]> = {
    lib: [],
    services: ground,
    device: ground,
    icons: ground,
    i18n: [...ground, 'icons'],
    kit: shared,
    stores: [...ground, 'i18n', 'icons'],
    ui: belowFeatures,
    card: belowFeatures,
    app: [...belowFeatures, 'card', ...features],
  };
  return rooms[folder] ?? [];
}

/** What one feature needs of another goes through a store, never a screen. */
const isStoreOfFeature = (from: string, target: string): boolean =>
  features.includes(from) && features.includes(target.split('/')[0] ?? '') && /Store(Holder)?$/.test(target);

function importsOf(file: string): string[] {
  const text = readFileSync(`src/${file}`, 'utf8');
  return [...text.matchAll(/(?:from|import|import\()\s*'([^']+)'/g)].flatMap(([, name = '']) => {
    if (name.startsWith('@/')) return name.slice(2);
    return name.startsWith('.') ? posix.join(posix.dirname(file), name) : [];
  });
}

test('every folder imports only from those below it', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((file) =>
    /\.tsx?$/.test(file),
  );
  const intruders = files.flatMap((file) => {
    const [folder = ''] = file.split('/');
    const allowed = [folder, ...mayImport(folder, file)];
    return importsOf(file)
      .filter((target) => !target.startsWith('../'))
      .filter((target) => !allowed.includes(target.split('/')[0] ?? '') && !isStoreOfFeature(folder, target))
      .filter((target) => !(folder === 'app' && isHostPart(target)))
      .map((target) => `${file} imports ${target}`);
  });
  expect(intruders).toEqual([]);
});
