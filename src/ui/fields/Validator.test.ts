import { expect, it } from 'vitest';
import { type FieldRules, type ValidationMessage, Validator } from './Validator';

type Outcome = true | ValidationMessage;

const amount: FieldRules = { number: true, min: 0.01, max: 500 };
const born: FieldRules = { between: { min: '1900-01-01', max: '2008-05-02' } };
const outOfTime: Outcome = { id: 'Validation.between', inject: ['1900', '2008'] };

it.each<[FieldRules, unknown, Outcome]>([
  [{}, undefined, true],
  [{ min: 0, max: 0, regex: null, bool: false }, 'anything', true],
  [{ min: 3 }, 'abc', true],
  [{ min: 1 }, '   ', { id: 'Validation.min', inject: [1] }],
  [{ min: 1 }, ' \n\n ', { id: 'Validation.min', inject: [1] }],
  [{ min: 1, regex: 'name' }, '   ', { id: 'Validation.min', inject: [1] }],
  [{ min: 2 }, 12, true],
  [{ max: 2 }, 'abc', { id: 'Validation.max', inject: [2] }],
  [amount, '500', true],
  [amount, '', { id: 'Validation.minNumber', inject: [0.01] }],
  [amount, 'ten', { id: 'Validation.minNumber', inject: [0.01] }],
  [amount, '500.01', { id: 'Validation.maxNumber', inject: [500] }],
  [{ min: 5, regex: 'email' }, 'a@b', { id: 'Validation.min', inject: [5] }],
  [{ min: 5, regex: 'email' }, 'ann@b', { id: 'Regex.email' }],
  [{ eq: 'form.other' }, 'same', true],
  [{ eq: 'form.other' }, 'Same', { id: 'Validation.eq' }],
  [{ bool: true }, 1, true],
  [{ bool: true }, true, true],
  [{ bool: true }, 5, { id: 'Validation.bool' }],
  [{ incl: ['a'] }, 'a', true],
  [{ incl: [] }, 'a', { id: 'Validation.incl' }],
  [born, '2008-05-01', true],
  [born, '2008-05-02', outOfTime],
  [born, '1900-01-01', outOfTime],
  [born, 'yesterday', outOfTime],
  [born, null, outOfTime],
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
