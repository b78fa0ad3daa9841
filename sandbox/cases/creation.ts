import type { Case } from '../control/cases.ts';

type Story = [name: string, person: string, service: string, what: string];

const stories: Story[] = [
  ['create-to-prove', 'prover', 'netflix', 'A new owner who has to prove the subscription, on phones'],
  [
    'create-asked-for-proof',
    'asked',
    'netflix',
    'A new owner who may prove the subscription, and gives a phone number first, on phones',
  ],
];

export const cases: Case[] = stories.map(([name, person, service, what]) => ({
  name,
  email: `${person}@mivelo.test`,
  path: `/create/${service}`,
  what,
}));
