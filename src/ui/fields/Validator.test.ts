import { expect, it } from 'vitest';
import { type FieldRules, type ValidationMessage, Validator } from './Validator';

type Outcome = true | ValidationMessage;

const amountRules: FieldRules = { number: true, min: 0.01, max: 500 };
const birthdayRules: FieldRules = { between: { min: '1900-01-01', max: '2008-05-02' } };
const betweenMessage: Outcome = { id: 'Validation.between', inject: ['1900', '2008'] };

it.each<[FieldRules, unknown, Outcome]>([
  [{}, undefined, true],
  [{ min: 0, max: 0, regex: null, bool: false }, 'anything', true],
  [{ min: 3 }, 'abc', true],
  [{ min: 1 }, '   ', { id: 'Validation.min', inject: [1] }],
  [{ min: 1 }, ' \n\n ', { id: 'Validation.min', inject: [1] }],
  [{ min: 1, regex: 'name' }, '   ', { id: 'Validation.min', inject: [1] }],
  [{ min: 2 }, 12, true],
  [{ max: 2 }, 'abc', { id: 'Validation.max', inject: [2] }],
  [amountRules, '500', true],
  [amountRules, '', { id: 'Validation.minNumber', inject: [0.01] }],
  [amountRules, 'ten', { id: 'Validation.minNumber', inject: [0.01] }],
  [amountRules, '500.01', { id: 'Validation.maxNumber', inject: [500] }],
  [{ min: 5, regex: 'email' }, 'a@b', { id: 'Validation.min', inject: [5] }],
  [{ min: 5, regex: 'email' }, 'ann@b', { id: 'Regex.email' }],
  [{ eq: 'form.other' }, 'same', true],
  [{ eq: 'form.other' }, 'Same', { id: 'Validation.eq' }],
  [{ bool: true }, 1, true],
  [{ bool: true }, true, true],
  [{ bool: true }, 5, { id: 'Validation.bool' }],
  [{ incl: ['a'] }, 'a', true],
  [{ incl: [] }, 'a', { id: 'Validation.incl' }],
  [birthdayRules, '2008-05-01', true],
  [birthdayRules, '2008-05-02', betweenMessage],
  [birthdayRules, '1900-01-01', betweenMessage],
  [birthdayRules, 'yesterday', betweenMessage],
  [birthdayRules, null, betweenMessage],
])('validates %j against %j: %j', (rules, value, outcome) => {
  const store = { form: { field: value, other: 'same' } };
  expect(Validator.exec(rules, store, 'form.field', true)).toEqual(outcome);
  expect(Validator.exec(rules, store, 'form.field')).toBe(outcome === true);
});

it('fails without rules, store or path', () => {
  expect([
    Validator.exec(null, { a: 1 }, 'a', true),
    Validator.exec({}, undefined, 'a', true),
    Validator.exec({}, { a: 1 }, '', true),
  ]).toEqual([false, false, false]);
});
