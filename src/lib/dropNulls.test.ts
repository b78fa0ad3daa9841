import { expect, it } from 'vitest';
import { dropNulls } from './dropNulls';

it('removes null values at any depth, and nothing else', () => {
  const response = {
    id: 1,
    name: '',
    open: false,
    image: null,
    price: { value: null, currency: null },
    texts: {},
    groups: [null, { price: null, slots: 0 }, [null], { price: { value: null } }],
  };
  expect(dropNulls(response)).toStrictEqual({
    id: 1,
    name: '',
    open: false,
    texts: {},
    groups: [{ slots: 0 }, []],
  });
  expect([null, 0, 'null', { id: null }, [null]].map((one) => dropNulls<unknown>(one))).toEqual([
    null,
    0,
    'null',
    {},
    [],
  ]);
});
