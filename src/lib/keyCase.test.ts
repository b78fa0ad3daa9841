import { expect, it } from 'vitest';
import { camelCase, objectCamelCase, objectSnakeCase, snakeCase } from './keyCase';

it.each([
  ['user_id', 'userId', 'user_id'],
  ['UserID', 'userId', 'user_id'],
  ['first-name', 'firstName', 'first_name'],
  ['ABTest', 'abTest', 'ab_test'],
  ['SUCCESS_OB', 'successOb', 'success_ob'],
  ['createdAt', 'createdAt', 'created_at'],
  ['last4', 'last4', 'last_4'],
  ['f4e', 'f4E', 'f_4_e'],
  ['3ds', '3Ds', '3_ds'],
  ['1st place', '1stPlace', '1st_place'],
  ['frontEnd.referral.enabled', 'frontEndReferralEnabled', 'front_end_referral_enabled'],
  ["user's città", 'usersCitta', 'users_citta'],
  ['__e__', 'e', 'e'],
  ['0', '0', '0'],
])('converts %s to %s and %s', (key, camel, snake) =>
  expect([camelCase(key), snakeCase(key)]).toEqual([camel, snake]),
);

it('converts lists to objects and keeps the order of their items', () => {
  const items = Array.from({ length: 12 }, (_, a_b) => ({ a_b }));
  const converted = objectCamelCase({ the_list: items, none: [] }) as { theList: Record<string, unknown> };
  expect(Object.values(converted.theList)).toEqual(items.map(({ a_b }) => ({ aB: a_b })));
  expect(converted).toMatchObject({ none: {} });
});

it('keeps the last of two keys that become equal, and does not change its input', () => {
  const input = { user_id: 1, userId: 2, when: new Date(0), gone: undefined };
  expect(objectCamelCase(input)).toEqual({ userId: 2, when: '1970-01-01T00:00:00.000Z' });
  expect(objectSnakeCase(input)).toMatchObject({ user_id: 2 });
  expect(input.userId).toBe(2);
});
