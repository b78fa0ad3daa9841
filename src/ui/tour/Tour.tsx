import { Suspense, useState } from 'react';
import { FeatureTexts } from '@/i18n/FeatureTexts';
import type { TextKey } from '@/i18n/Texts';
import TourStop from '@/kit/overlays/TourStop';
import { UserStore } from '@/stores/UserStore';
import { Text } from '../text/Text';
import texts from './texts';

export interface TutorialStep {
  /** Selector of the element that the step points at. */
  target: string;
  title: TextKey;
  content: TextKey;
  /** What the user's record calls the step, such as "post_join_info". */
  funnel: string;
  /** Runs when the tour has ended with this step, and only if the user has seen it. */
  callback?: () => unknown;
}

export interface TourProps {
  steps: readonly TutorialStep[];
  /** What is in its way may go: the tour then goes on where it was. */
  hidden?: boolean;
}

/** One step after the other. */
export default function Tour({ steps, hidden }: TourProps) {
  // What is passed on the way stays part of the tour, so that one can go back.
  const [remaining] = useState(() => steps.filter(({ funnel }) => !UserStore.hasPassed(funnel)));
  const [index, setIndex] = useState(0);
  const step = remaining[index];
  if (!step || hidden) return null;

  // What wasn't there on the way is nowhere to go back to.
  const former = remaining.slice(0, index).findLastIndex(({ target }) => document.querySelector(target));
  const pass = (next: number) => {
    UserStore.updateOnBoarding(step.funnel);
    setIndex(next);
  };
  const goOn = () => {
    pass(index + 1);
    if (index === remaining.length - 1) step.callback?.();
  };
  return (
    <Suspense>
      <FeatureTexts of={texts} />
      <TourStop
        key={step.funnel}
        target={step.target}
        title={<Text id={step.title} />}
        content={<Text id={step.content} />}
        labels={{ back: <Text id="Tutorial.buttonBack" />, next: <Text id="Tutorial.buttonNext" /> }}
        onNext={goOn}
        onBack={former < 0 ? undefined : () => pass(former)}
        onPassBy={() => pass(index + 1)}
      />
    </Suspense>
  );
}
