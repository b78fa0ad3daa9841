import type { ReactNode } from 'react';
import { useFeatureName } from '@/kit/text/useFeatureName';
import { useTexts } from '../useTexts';

interface FeatureTitleProps {
  tag: string | undefined;
  /** Follows the name, such as for how long. */
  children?: ReactNode;
}

/** The name of a feature of the store. What was bought is a purchase also where the service doesn't say of what. */
export function FeatureTitle({ tag = '', children }: FeatureTitleProps) {
  const { t } = useTexts();
  const name = useFeatureName(tag);
  return (
    <>
      {name || t('Payment.purchase')} {children}
    </>
  );
}
