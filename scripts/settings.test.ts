import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { expect, it } from 'vitest';
import { buildSettings, defaultSettings } from '../settings.config.ts';

it('lists every setting with its default in .env.example', () => {
  const example = parseEnv(readFileSync('.env.example', 'utf8'));
  const listed = Object.keys(example).filter((name) => name.startsWith('MIVELO_'));
  expect(listed.sort()).toEqual(
    Object.keys(defaultSettings)
      .map((name) => `MIVELO_${name}`)
      .sort(),
  );
  expect(buildSettings(example)).toEqual(defaultSettings);
});
