import { Suspense, useState } from 'react';
import { FeatureTexts } from '@/i18n/FeatureTexts';
import type { TextKey } from '@/i18n/Texts';
import { ErrorBoundary } from '@/kit/messages/ErrorBoundary';
import TourStop from '@/kit/overlays/TourStop';
import { UserStore } from '@/stores/UserStore';
import { Text } from '../text/Text';
import texts from './texts';

export interface TutorialStep {
  /** Selector of the highlighted element. */
  target: string;
  title: TextKey;
  content: TextKey;
  /** Name of the step in the user's onboarding record, such as "post_join_info". */
  funnel: string;
  /** Called when the user finishes the tour with this step. Not called if the step was skipped. */
  callback?: () => unknown;
}

export interface TourProps {
  steps: readonly TutorialStep[];
  /** Pauses the tour. It continues at the same step. */
  hidden?: boolean;
}

export default function Tour({ steps, hidden }: TourProps) {
  // Computed once: completed steps stay in the list, so that the user can go back.
  const [remainingSteps] = useState(() => steps.filter(({ funnel }) => !UserStore.hasPassed(funnel)));
  const [index, setIndex] = useState(0);
  const step = remainingSteps[index];
  if (!step || hidden) return null;

  const previousIndex = remainingSteps
    .slice(0, index)
    .findLastIndex(({ target }) => document.querySelector(target));
  const completeStep = (nextIndex: number) => {
    UserStore.updateOnBoarding(step.funnel);
    setIndex(nextIndex);
  };
  const goToNext = () => {
    completeStep(index + 1);
    if (index === remainingSteps.length - 1) step.callback?.();
  };
  return (
    <ErrorBoundary>
      <Suspense>
        <FeatureTexts of={texts} />
        <TourStop
          key={step.funnel}
          target={step.target}
          title={<Text id={step.title} />}
          content={<Text id={step.content} />}
          labels={{ back: <Text id="Tutorial.buttonBack" />, next: <Text id="Tutorial.buttonNext" /> }}
          onNext={goToNext}
          onBack={previousIndex < 0 ? undefined : () => completeStep(previousIndex)}
          onSkip={() => completeStep(index + 1)}
        />
      </Suspense>
    </ErrorBoundary>
  );
}
