import { CUSTOM_PLAN } from './catalogue.ts';
import type { Story } from './groupStories.ts';
import { MARCO, OLIVIA } from './personIds.ts';
import { storyIds } from './storyIds.ts';
import { inDays } from './time.ts';

/** User in the A/B test of live lessons. */
const TINA = 200_146;

/** Groups with live lessons, one for each state: requested, to pay, owned, full and closing. */
export const experienceStories = (): Story[] => [
  {
    group: {
      id: storyIds.experienceAsked,
      ownerId: 210_009,
      planId: CUSTOM_PLAN,
      title: 'Yoga del mattino',
      description: 'Otto lezioni da 45 minuti prima del lavoro. Serve solo un tappetino.',
      totalSlots: 12,
      price: 3200,
      image: 'experiences/lotus.svg',
      lessons: 8,
    },
    people: [
      210_003,
      210_005,
      { accountId: MARCO, status: 'pending' },
      { accountId: TINA, status: 'pending' },
    ],
  },
  {
    group: {
      id: storyIds.experienceToPay,
      ownerId: 210_011,
      planId: CUSTOM_PLAN,
      title: 'Fotografare con il telefono',
      description: 'Tre incontri su luce, inquadratura e ritocco. Tra un incontro e l’altro si scatta.',
      totalSlots: 10,
      price: 1800,
      image: 'experiences/camera.svg',
      lessons: 3,
    },
    people: [210_004, 210_006, { accountId: MARCO, status: 'inside' }],
  },
  {
    group: {
      id: storyIds.experienceOwned,
      ownerId: OLIVIA,
      planId: CUSTOM_PLAN,
      title: 'Inglese per chiacchierare',
      description: 'Cinque serate di conversazione: si parla di film, viaggi e lavoro. Livello intermedio.',
      totalSlots: 8,
      price: 2500,
      image: 'experiences/talk.svg',
      lessons: 5,
    },
    people: [210_002, 210_010, 210_014, { accountId: 210_008, status: 'pending' }],
  },
  {
    group: {
      id: storyIds.experienceFull,
      ownerId: 210_012,
      planId: CUSTOM_PLAN,
      title: 'Cineforum del giovedì',
      description: 'Un film alla settimana, visto insieme e poi discusso.',
      totalSlots: 3,
      price: 1200,
      image: 'experiences/film.svg',
      lessons: 4,
    },
    people: [210_001, 210_004, TINA],
  },
  {
    group: {
      id: storyIds.experienceClosing,
      ownerId: 210_013,
      planId: CUSTOM_PLAN,
      title: 'Cantare senza paura',
      description: 'Sei incontri di canto per chi canta solo sotto la doccia.',
      totalSlots: 6,
      price: 2800,
      image: 'experiences/microphone.svg',
      lessons: 6,
      closedAt: inDays(6),
    },
    people: [210_003],
  },
];
