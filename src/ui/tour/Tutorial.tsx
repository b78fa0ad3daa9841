import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { lazyScreen } from '@/kit/lazyScreen';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import type { TourProps } from './Tour';

const Tour = lazyScreen(() => import('./Tour'));

/**
 * Guided tour of a screen that shows each step once. Render it together with the highlighted elements: steps
 * without an element are marked as completed. Its code is only loaded if steps remain.
 */
export const Tutorial = observer(function Tutorial({ steps, hidden = false }: TourProps) {
  const [isStarted, setStarted] = useState(false);
  // `hasPassed` returns undefined until the user's onboarding record is loaded.
  const isNew = steps.some(({ funnel }) => UserStore.hasPassed(funnel) === false);
  const promptName = `tour of ${steps[0]?.funnel}`;
  const hasStop = useEffectEvent(() => steps.some(({ target }) => document.querySelector(target)));
  useEffect(() => {
    if (!isNew) return undefined;
    const open = async () => {
      await Tour.preload();
      setStarted(true);
      return hasStop();
    };
    return queuePrompt(promptName, { isOptional: true, open });
  }, [isNew, promptName]);
  return isStarted ? <Tour steps={steps} hidden={hidden || !ModalStore.isEveryIdle} /> : null;
});
