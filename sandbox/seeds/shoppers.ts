/*
 * Declares five users of the store and derives their experiment variants and cards from the same
 * list, so a new shopper gets the store variant without further changes. A card needs an entry in
 * `shopperCards` as well. Both results are keyed by account id.
 */
import type { Card } from './money.ts';
import type { PayoutOwner } from './payoutStories.ts';
import { SUBSCRIBER, WAITING_SHOPPER } from './personIds.ts';

/** Users with access to the store, each with different payment options. */
export const shoppers = (): PayoutOwner[] => [
  {
    person: {
      id: 200_161,
      email: 'shopper@mivelo.test',
      about: 'Has the store, a card and money in the wallet',
      name: 'Irene',
      surname: 'Colombo',
    },
  },
  {
    person: {
      id: 200_162,
      email: 'no-card@mivelo.test',
      about: 'Has the store, and neither a card nor money',
      name: 'Enzo',
      surname: 'Parisi',
    },
    months: 0,
  },
  {
    person: {
      id: 200_163,
      email: 'short@mivelo.test',
      about: 'Has the store, a card and too little money in the wallet',
      name: 'Noemi',
      surname: 'Ferri',
    },
    months: 1,
    price: 100,
  },
  {
    person: {
      id: SUBSCRIBER,
      email: 'subscriber@mivelo.test',
      about: 'Has bought automatic payouts in the store',
      name: 'Fabio',
      surname: 'Grassi',
    },
  },
  {
    person: {
      id: WAITING_SHOPPER,
      email: 'waiting@mivelo.test',
      about: 'Has an order in the store that never ends',
      name: 'Lidia',
      surname: 'Mancini',
    },
  },
];

export const shopperVariants = () =>
  Object.fromEntries(shoppers().map(({ person }) => [person.id, { MV_STORE: 'B' }]));

export function shopperCards(): Record<number, Card> {
  // An id missing here means no card, as for 200162. The digits of the waiting shopper must equal
  // `last4` of the unfinished order in `store.ts`.
  const lastDigits: Record<number, string> = {
    200161: '4242',
    200163: '4242',
    [SUBSCRIBER]: '4242',
    [WAITING_SHOPPER]: '5126',
  };
  // `flatMap` removes one level of arrays: `[[id, card]]` leaves a pair for `fromEntries`, and
  // `[]` leaves nothing. Five shoppers thus give four cards.
  return Object.fromEntries(
    shoppers().flatMap(({ person: { id, name, surname } }) => {
      const last4 = lastDigits[id];
      return last4
        ? [[id, { brand: 'visa', last4, expMonth: 4, expYear: 2031, owner: `${name} ${surname}` }]]
        : [];
    }),
  );
}
