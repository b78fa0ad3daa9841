import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { expect, it } from 'vitest';
import { buildSettings, settingsProblems } from '../settings.config.ts';

const sandbox = buildSettings({});

it('lists every setting with its default in .env.example', () => {
  const file = readFileSync('.env.example', 'utf8');
  // All values are commented out: otherwise a copied file would use the sandbox's values in production.
  expect(parseEnv(file)).toEqual({});
  const example = parseEnv(file.replace(/^#(?=\w)/gm, ''));
  const names = Object.keys(example).filter((name) => name.startsWith('MIVELO_'));
  expect(names.sort()).toEqual(
    Object.keys(sandbox)
      .map((name) => `MIVELO_${name}`)
      .sort(),
  );
  expect(buildSettings(example)).toEqual(sandbox);
});

const missingSettings = (environment: Record<string, string>) =>
  settingsProblems({ MIVELO_ENV: 'PRODUCTION', ...environment })?.match(/MIVELO_\w+/g) ?? [];

it('a production build requires all settings that only the sandbox provides', () => {
  const missing = missingSettings({});
  expect(missing).toEqual(
    expect.arrayContaining(['MIVELO_UMS', 'MIVELO_STATUS_FILE', 'MIVELO_STRIPE', 'MIVELO_SECURITY_CONTACT']),
  );
  expect(missing).not.toContain('MIVELO_FACEBOOK_SCRIPT');
  expect(missingSettings({ MIVELO_FACEBOOK: 'key' })).toEqual(
    expect.arrayContaining(['MIVELO_FACEBOOK_SCRIPT', 'MIVELO_FACEBOOK_CLIENT_TOKEN']),
  );

  const isList = (name: string) => /PAGES|PARTNERS|COVERS/.test(name);
  const provided = Object.fromEntries(
    missing.map((name) => [name, isList(name) ? '[]' : 'https://services.example/']),
  );
  expect(missingSettings(provided)).toEqual([]);
  // Most settings may be empty, which disables a feature. The URL of the accounts service is required.
  expect(missingSettings({ ...provided, MIVELO_STATUS_FILE: '', MIVELO_UMS: '' })).toEqual(['MIVELO_UMS']);
  const sandboxValues = Object.values(sandbox).filter((value) =>
    /sandbox|mivelo\.test|\.example/.test(value),
  );
  const productionValues = Object.values(buildSettings({ MIVELO_ENV: 'PRODUCTION', ...provided }));
  expect(productionValues.filter((value) => sandboxValues.includes(value))).toEqual([]);
});

it('rejects an unknown environment', () => {
  expect(settingsProblems({ MIVELO_ENV: 'production' })).toMatch('DEVELOPMENT or PRODUCTION');
  expect(settingsProblems({})).toBeUndefined();
});

it.each([
  ['BASE_NAME', '/app', 'not a setting'],
  ['UMS', 'services.example/ums', 'begin with'],
  ['MAINTENANCE_PAGE', 'localhost:8080/closed', 'begin with'],
  ['COVERS', '["/cover.svg"', 'JSON'],
  ['CHAT_WEBSOCKET', 'wss://services.example/chat', undefined],
  ['SUPPORT_CHAT_HOST', 'chat.example', undefined],
  ['PARTNERS', '', undefined],
])('reports whether %s can be %s', (name, value, problem) => {
  const problems = settingsProblems({ [`MIVELO_${name}`]: value });
  if (problem) expect(problems).toMatch(new RegExp(`MIVELO_${name} .*${problem}`));
  else expect(problems).toBeUndefined();
});

it.each([
  ['UMS', 'https://services.example/ums', 'https://services.example/ums/'],
  ['FINANCIAL', '/mv-financial/financial', '/mv-financial/financial/'],
  ['PUBLIC_SITE', 'https://site.example/', 'https://site.example/'],
  ['STATUS_FILE', 'https://site.example/app.json', 'https://site.example/app.json'],
  ['PICTURES', '', ''],
  ['BASENAME', 'app/', '/app'],
  ['BASENAME', '/', ''],
] as const)('%s accepts %s', (name, written, read) => {
  expect(buildSettings({ [`MIVELO_${name}`]: written })[name]).toBe(read);
});
