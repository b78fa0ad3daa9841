import { expect, it } from 'vitest';
import { snakeToCamel } from './snakeToCamel';

it.each([
  ['click_store_menu', 'clickStoreMenu'],
  ['plain', 'plain'],
  ['two__lines', 'twoLines'],
  ['_leading', 'Leading'],
  ['trailing_', 'trailing'],
  ['open_FAQ', 'openFAQ'],
])('converts "%s" to "%s"', (snake, camel) => {
  expect(snakeToCamel(snake)).toBe(camel);
});
