import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { queuePrompt } from '@/device/promptQueue';
import { lazyScreen } from '@/kit/lazyScreen';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import type { TourProps } from './Tour';

const Tour = lazyScreen(() => import('./Tour'));

/**
 * Shows a user around a screen, each step once. Place it where the elements that it points at are there: a step without
 * its element counts as passed. Its code comes only to those who have a step left.
 */
export const Tutorial = observer(function Tutorial({ steps, hidden = false }: TourProps) {
  const [isStarted, setStarted] = useState(false);
  // While nobody knows what the user has seen, nothing shows.
  const isNew = steps.some(({ funnel }) => UserStore.hasPassed(funnel) === false);
  const name = `tour of ${steps[0]?.funnel}`;
  const hasStop = useEffectEvent(() => steps.some(({ target }) => document.querySelector(target)));
  useEffect(() => {
    if (!isNew) return undefined;
    const open = async () => {
      await Tour.preload();
      setStarted(true);
      return hasStop();
    };
    return queuePrompt(name, { isOptional: true, open });
  }, [isNew, name]);
  return isStarted ? <Tour steps={steps} hidden={hidden || !ModalStore.isEveryIdle} /> : null;
});
