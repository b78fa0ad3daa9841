/*
 * Builds cases for live lessons. Rows cover the lessons that have a page under /post, whose id is
 * looked up in storyIds; two cases with other paths are written out after them.
 */
import type { Case } from '../control/cases.ts';
import { storyIds } from '../seeds/storyIds.ts';

/**
 * The story is a key of storyIds, not an id, so a misspelt one fails type checking.
 */
type CaseRow = [name: string, person: string, story: keyof typeof storyIds, description: string];

const rows: CaseRow[] = [
  ['experience', 'visitor', 'experience', 'Live lessons that can be joined'],
  ['experience-full', 'visitor', 'experienceFull', 'Live lessons without a free place'],
  ['experience-closing', 'visitor', 'experienceClosing', 'Live lessons that take nobody any more'],
  ['experience-pending', 'member', 'experienceAsked', 'A request for live lessons waits for an answer'],
  ['experience-to-pay', 'member', 'experienceToPay', 'Accepted to live lessons: they are to be paid'],
  ['experience-joined', 'member', 'experienceJoined', 'Live lessons that the member has booked'],
  ['experience-owner', 'owner', 'experienceOwned', 'Live lessons as who gives them sees them'],
];

export const cases: Case[] = [
  ...rows.map(([name, person, story, description]) => ({
    name,
    email: `${person}@mivelo.test`,
    path: `/post/${storyIds[story]}`,
    description,
  })),
  {
    name: 'experiences-joined',
    email: 'curious@mivelo.test',
    path: '/sharings/experiences',
    description: 'Own experiences, which have a tab to themselves in one variant. Wide screens only',
  },
  {
    name: 'experience-page',
    email: 'curious@mivelo.test',
    path: '/_sandbox/experiences/10002',
    description: 'A lesson to book, as in February 2022, in a phone’s browser; 10001 to 10016 can be seen',
  },
];
