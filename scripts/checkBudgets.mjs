// Adds up the script that a person's phone has to fetch before a screen is usable, and stops the build that is too heavy.
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

const BUILD = 'build/app';
const manifest = JSON.parse(readFileSync(`${BUILD}/manifest.build.json`, 'utf8'));

/** Each road with the modules that load on it, and the most that it may weigh. */
const start = ['index.html', 'texts:/src/i18n/firstTexts/en.bundle'];
const roads = [
  { name: 'log-in', limit: 200, modules: [...start, 'src/app/GuestStack.tsx', 'src/auth/LoginOrSignup.tsx'] },
  {
    name: 'signed-in start',
    limit: 300,
    modules: [...start, 'src/app/AuthStack.tsx'],
  },
];
const ROUTE_LIMIT = 60;

function withImports(module, seen = new Set()) {
  const entry = manifest[module];
  if (!entry) throw new Error(`${module} is not in the build: mend the list of roads`);
  if (seen.has(entry.file)) return seen;
  seen.add(entry.file);
  for (const imported of entry.imports ?? []) withImports(imported, seen);
  return seen;
}

const kilobytes = (file) => gzipSync(readFileSync(`${BUILD}/${file}`)).length / 1024;

const rows = roads.map(({ name, limit, modules }) => {
  const files = new Set(modules.flatMap((module) => [...withImports(module)]));
  return { name, limit, size: [...files].reduce((sum, file) => sum + kilobytes(file), 0) };
});
for (const [module, entry] of Object.entries(manifest)) {
  if (entry.isDynamicEntry && entry.file.endsWith('.js'))
    rows.push({ name: module, limit: ROUTE_LIMIT, size: kilobytes(entry.file) });
}

const heavy = rows.filter(({ size, limit }) => size > limit);
for (const { name, size, limit } of new Set([...rows.slice(0, roads.length), ...heavy])) {
  console.log(`${size > limit ? 'TOO HEAVY ' : ''}${name}: ${size.toFixed(1)} of ${limit} KB`);
}
process.exit(heavy.length ? 1 : 0);
