import { readFileSync } from 'node:fs';
import { type BrowserName, OLDEST } from './oldestBrowsers.ts';

interface Support {
  version_added: string | false;
  version_removed?: string;
  prefix?: string;
  alternative_name?: string;
  flags?: unknown;
}

/** A feature, with its browser support in `__compat`, and its sub-features. */
export interface Feature {
  __compat?: { support: Partial<Record<BrowserName, Support | Support[]>> };
  [part: string]: unknown;
}
type Features = Record<string, Feature>;

interface CompatData {
  api: Features;
  css: Record<'at-rules' | 'properties' | 'selectors' | 'types', Features>;
  html: { global_attributes: Features };
  javascript: { builtins: Features };
}

export const compatData: CompatData = JSON.parse(
  readFileSync('node_modules/@mdn/browser-compat-data/data.json', 'utf8'),
);

export const partsOf = (feature: Feature): [string, Feature][] =>
  Object.entries(feature).filter((entry): entry is [string, Feature] => entry[0] !== '__compat');

const comparable = (version: string): number => {
  const [major = 0, minor = 0] = version.replace('≤', '').split('.').map(Number);
  return major * 1000 + minor;
};

function isSupported(support: Support, oldest: string): boolean {
  const { version_added: since, version_removed: until, prefix, alternative_name, flags } = support;
  const isReached = (version: string) => comparable(version) <= comparable(oldest);
  return Boolean(
    since && isReached(since) && !(until && isReached(until)) && !prefix && !alternative_name && !flags,
  );
}

/** Returns the oldest supported browsers that lack a feature. */
export function browsersWithout({ __compat: compat }: Feature): BrowserName[] {
  if (!compat) return [];
  const names = Object.keys(OLDEST) as BrowserName[];
  return names.filter(
    (name) => ![compat.support[name] ?? []].flat().some((one) => isSupported(one, OLDEST[name])),
  );
}
