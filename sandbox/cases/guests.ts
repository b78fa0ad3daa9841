/*
 * Describes visits without an account: these cases carry a country where others carry an email.
 */
import type { Case } from '../control/cases.ts';

/**
 * The keys become names such as guest-gb. The values end the description, which is why some have
 * an article.
 */
const countries = { IT: 'Italy', ES: 'Spain', GB: 'the United Kingdom', US: 'the United States' };

export const cases: Case[] = [
  ...Object.entries(countries).map(([country, name]) => ({
    name: `guest-${country.toLowerCase()}`,
    country,
    path: '/public',
    description: `A guest looks around from ${name}`,
  })),
  {
    name: 'guest-action',
    country: 'IT',
    path: '/public?action=/sharings/pending',
    description: 'A guest has come to a place that needs an account',
  },
];
