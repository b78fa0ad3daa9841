import type { ReactNode } from 'react';
import { Trans } from '@/lib/translation/Trans';

interface FeatureTitleProps {
  tag: string;
  /** Follows the name, such as for how long. */
  children?: ReactNode;
}

/** The name of a feature of the store. One that has no words here keeps its own. */
export const FeatureTitle = ({ tag, children }: FeatureTitleProps) => (
  <Trans i18nKey={`Catalog.${tag}.title`} defaults={tag} components={{ child: <span>{children}</span> }} />
);
