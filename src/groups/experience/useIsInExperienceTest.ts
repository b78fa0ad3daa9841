import { useAbTest } from '@/kit/experiments/ExperimentsProvider';

/** Whether the user sees experiences apart from other groups. */
export const useIsInExperienceTest = (): boolean => useAbTest().variantOf?.('EXPERIENCE_POC') === 'B';
