import { useVariantOf } from '@/kit/experiments/Experiment';

/** Whether the user sees experiences apart from other groups. */
export const useIsInExperienceTest = (): boolean => useVariantOf('EXPERIENCE_POC') === 'B';
