import { describe, expect, it } from 'vitest';
import { remoteSettings } from './remoteSettings';

const source = {
  list: '["IT","ES"]',
  record: '{"a":1}',
  broken: '["IT"',
  empty: '',
  one: '1',
  zero: '0',
  word: 'true',
};

describe('remoteSettings', () => {
  it.each([
    ['list', ['PT'], ['IT', 'ES']],
    ['broken', ['PT'], ['PT']],
    ['record', ['PT'], ['PT']],
    ['one', ['PT'], ['PT']],
    ['list', { active: false }, { active: false }],
    ['empty', null, null],
    ['word', false, true],
    ['missing', false, false],
  ])('reads "%s" as JSON with the fallback %j: %j', (key, fallback, value) => {
    expect(remoteSettings.json<unknown>(source, key, fallback)).toEqual(value);
  });

  it('reads numbers and flags', () => {
    expect(['one', 'word', 'empty', 'missing'].map((key) => remoteSettings.number(source, key, 7))).toEqual([
      1, 7, 7, 7,
    ]);
    expect(['one', 'zero', 'word', 'empty'].map((key) => remoteSettings.flag(source, key, true))).toEqual([
      true,
      false,
      false,
      true,
    ]);
  });

  it("returns undefined while the settings aren't loaded", () => {
    expect(remoteSettings.json(null, 'list', [])).toBeUndefined();
    expect(remoteSettings.flag(undefined, 'one', false)).toBeUndefined();
  });
});
