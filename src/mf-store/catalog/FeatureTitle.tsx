import type { ReactNode } from 'react';
import { useFeatureName } from '@/kit/text/useFeatureName';

interface FeatureTitleProps {
  tag: string;
  /** Follows the name, such as for how long. */
  children?: ReactNode;
}

/** The name of a feature of the store. */
export const FeatureTitle = ({ tag, children }: FeatureTitleProps) => (
  <>
    {useFeatureName(tag)} {children}
  </>
);
