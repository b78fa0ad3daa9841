import type { ReactNode } from 'react';
import { useFeatureName } from '@/kit/text/useFeatureName';
import { useTexts } from '../useTexts';

interface FeatureTitleProps {
  tag: string | undefined;
  /** Shown after the name, e.g. the length of the plan. */
  children?: ReactNode;
}

/** Name of a store feature, or "Your purchase" if the service doesn't return its tag. */
export function FeatureTitle({ tag = '', children }: FeatureTitleProps) {
  const { t } = useTexts();
  const name = useFeatureName(tag);
  return (
    <>
      {name || t('Payment.purchase')} {children}
    </>
  );
}
