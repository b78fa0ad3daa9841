import type { TutorialStep } from './Tour';

/** Each screen renders its own tour, and sets the target classes on its elements. */
export const networkTour: TutorialStep[] = [
  {
    target: '.tutorial-post .PostCard',
    title: 'Tutorial.networkTitle',
    content: 'Tutorial.networkContent',
    funnel: 'network',
  },
];

export const joinTour = (callback: () => unknown): TutorialStep[] => [
  {
    target: '.tutorial-post-join',
    title: 'Tutorial.postJoinTitle',
    content: 'Tutorial.postJoinContent',
    funnel: 'post_join_info',
    callback,
  },
];

export const vaultletTour = (role: 'admin' | 'joiner'): TutorialStep[] => [
  {
    target: '.tutorial-vaultlet-row',
    title: `Tutorial.vaultletPostRow.title.${role}`,
    content: `Tutorial.vaultletPostRow.content.${role}`,
    funnel: 'vaultlet_post_row',
  },
];

export const createTour: TutorialStep[] = [
  {
    target: '.tutorial-create-netflix',
    title: 'Tutorial.createNetflixTitle',
    content: 'Tutorial.createNetflixContent',
    funnel: 'sharing_service_info',
  },
  {
    target: '.tutorial-create-custom',
    title: 'Tutorial.createCustomTitle',
    content: 'Tutorial.createCustomContent',
    funnel: 'sharing_service_custom_info',
  },
];
