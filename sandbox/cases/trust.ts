import type { Case } from '../control/cases.ts';

const rows: [name: string, person: string, description: string][] = [
  ['trust-nothing', 'unknown', 'Somebody who has done nothing yet to be trusted'],
  ['trust-halfway', 'member', 'Some missions done, some to go'],
  ['trust-malus', 'unreliable', 'Late payments and unhappy members, which take trust away'],
];

export const cases: Case[] = rows.map(([name, person, description]) => ({
  name,
  email: `${person}@mivelo.test`,
  path: '/account/trust',
  description,
}));
