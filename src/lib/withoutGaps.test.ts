import { expect, it } from 'vitest';
import { withoutGaps } from './withoutGaps';

it('leaves out what has no value, at any depth, and nothing else', () => {
  const answer = {
    id: 1,
    name: '',
    open: false,
    image: null,
    groups: [null, { price: null, slots: 0 }, [null]],
  };
  expect(withoutGaps(answer)).toStrictEqual({
    id: 1,
    name: '',
    open: false,
    groups: [{ slots: 0 }, []],
  });
  expect([withoutGaps(null), withoutGaps(0), withoutGaps('null')]).toEqual([null, 0, 'null']);
});
