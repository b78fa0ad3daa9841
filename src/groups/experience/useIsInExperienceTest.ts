import { useVariantOf } from '@/kit/experiments/Experiment';

/** Whether the user is in the A/B test that lists experiences separately from groups. */
export const useIsInExperienceTest = (): boolean => useVariantOf('EXPERIENCE_POC') === 'B';
