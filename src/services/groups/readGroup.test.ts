import { expect, it } from 'vitest';
import { readGroup } from './readGroup';

const eur = (value: number) => ({ value, currency: 'EUR' }) as const;
const details = { id: 7, title: 'Music', priceWithFee: eur(5) };

it('adds default values for missing fields', () => {
  const members = { a: { id: 3, name: 'Ada', surname: '', image: null }, b: {} } as never;
  expect(readGroup({ details: { ...details, fee: eur(1) }, members })).toMatchObject({
    details: { priceNoFee: eur(4), fee: eur(1), frequency: 'monthly' },
    me: { status: 'visitor' },
    members: [{ id: 3 }],
  });
  expect(readGroup({ details })?.details).toMatchObject({ priceNoFee: eur(5), fee: eur(0) });
});

it('leaves out all prices if the total is missing', () => {
  const group = readGroup({ details: { id: 7, fee: eur(1) }, me: { status: 'joiner' } });
  expect(group).toMatchObject({ details: { id: 7, title: '' }, me: { status: 'joiner' } });
  expect(group?.details.fee).toBeUndefined();
});

it.each([null, {}, { details: {} }])('returns undefined for %j', (response) =>
  expect(readGroup(response)).toBeUndefined(),
);
