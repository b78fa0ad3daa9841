import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { expect, it } from 'vitest';
import { buildSettings, defaultSettings, missingSettings } from '../settings.config.ts';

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

it("asks a build for production for every address that would be the sandbox's", () => {
  const production = { MIVELO_ENV: 'PRODUCTION' };
  const missing = missingSettings(production);
  expect(missing).toEqual(
    expect.arrayContaining(['MIVELO_UMS', 'MIVELO_CHAT_WEBSOCKET', 'MIVELO_STATUS_FILE']),
  );
  expect(missing).not.toContain('MIVELO_FACEBOOK_SCRIPT');
  expect(missingSettings({ ...production, MIVELO_FACEBOOK: 'key' })).toContain('MIVELO_FACEBOOK_SCRIPT');

  const told = Object.fromEntries(missing.map((name) => [name, 'https://services.example/']));
  expect(missingSettings({ ...production, ...told })).toEqual([]);
  expect(JSON.stringify(buildSettings({ ...production, ...told }))).not.toContain('sandbox');
  expect(missingSettings({})).toEqual([]);
});
