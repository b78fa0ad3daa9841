import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { expect, test } from 'vitest';

const ground = ['lib', 'services', 'device'];
const shared = [...ground, 'icons', 'kit'];
const belowFeatures = [...shared, 'i18n', 'stores', 'ui'];

/** What all features stand on: each folder with those that it may import from, besides itself. */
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
};
const features = readdirSync('src').filter(
  (folder) => !(folder in rooms) && !folder.startsWith('mf-') && folder !== 'app',
);

/** Where a micro-frontend stands in the app is the app's matter: these files of its folder belong to the host. */
const isHostPart = (file: string) => /^mf-[a-z]+\/(routes|guestRoutes)(\.tsx)?$/.test(file);

function mayImport(folder: string, file: string): string[] {
  if (isHostPart(file)) return belowFeatures;
  if (folder.startsWith('mf-')) return shared;
  if (folder === 'app') return [...belowFeatures, 'card', ...features];
  return rooms[folder] ?? [...belowFeatures, 'card'];
}

/** What one feature needs of another goes through a store, never a screen. */
const isStoreOfFeature = (from: string, target: string): boolean =>
  features.includes(from) && features.includes(target.split('/')[0] ?? '') && /Store(Holder)?$/.test(target);

const filesOf = (folder: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => `${folder}/${file}`);

/** What the `imports` of a file name, from the top folder; packages are left out. */
const targetsOf = (file: string, imports: RegExp): string[] =>
  [...readFileSync(file, 'utf8').matchAll(imports)].flatMap(([, name = '']) => {
    if (name.startsWith('@/')) return `src/${name.slice(2)}`;
    return name.startsWith('.') ? posix.join(posix.dirname(file), name) : [];
  });

test('every folder imports only from those below it', () => {
  const intruders = filesOf('src').flatMap((path) => {
    const file = path.slice('src/'.length);
    const [folder = ''] = file.split('/');
    const allowed = [folder, ...mayImport(folder, file)];
    return targetsOf(path, /(?:from|import|import\()\s*'([^']+)'/g)
      .filter((target) => target.startsWith('src/'))
      .map((target) => target.slice('src/'.length))
      .filter((target) => !allowed.includes(target.split('/')[0] ?? '') && !isStoreOfFeature(folder, target))
      .filter((target) => !(folder === 'app' && isHostPart(target)))
      .map((target) => `${file} imports ${target}`);
  });
  expect(intruders).toEqual([]);
});

/** What runs before the file itself does: types are gone by then, and `import()` comes later. */
const RUNS_FIRST = /^(?:import|export) (?!type )(?:[^;'=(]*from )?'([^']+)'/gm;

test('no files import each other in a circle: one would run before what it needs is there', () => {
  const files = [...filesOf('src'), ...filesOf('sandbox')];
  const known = new Set(files);
  const fileOf = (target: string) =>
    ['', '.ts', '.tsx', '/index.ts', '/index.tsx'].map((end) => target + end).find((name) => known.has(name));

  const circles: string[] = [];
  const done = new Set<string>();
  function follow(file: string, way: string[]) {
    if (way.includes(file)) circles.push([...way.slice(way.indexOf(file)), file].join(' → '));
    if (way.includes(file) || done.has(file)) return;
    for (const target of targetsOf(file, RUNS_FIRST)) {
      const next = fileOf(target);
      if (next) follow(next, [...way, file]);
    }
    done.add(file);
  }
  for (const file of files) follow(file, []);
  expect(circles).toEqual([]);
});
