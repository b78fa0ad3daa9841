/*
 * Opens one group's chat as a member and as its owner, so that both sides of a conversation can be
 * tried.
 */
import type { Case } from '../control/cases.ts';
import { storyIds } from '../seeds/storyIds.ts';

const path = `/post/${storyIds.joined}/chat`;

export const cases: Case[] = [
  {
    name: 'chat',
    email: 'member@mivelo.test',
    path,
    description: 'A lively chat. Open it as its owner in another browser',
  },
  {
    name: 'chat-owner',
    email: 'owner@mivelo.test',
    path,
    description: 'The same chat, whose owner can pin messages',
  },
];
