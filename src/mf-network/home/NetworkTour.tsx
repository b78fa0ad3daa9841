import { Suspense, useEffect, useState } from 'react';
import useSWR from 'swr';
import { queuePrompt } from '@/device/promptQueue';
import { lazyScreen } from '@/kit/lazyScreen';
import { umsClient } from '@/services/clients';
import { fetchUms } from '@/services/fetchers';
import { useHomeTexts } from './useHomeTexts';

const TourStop = lazyScreen(() => import('@/kit/overlays/TourStop'));

const CARD_SELECTOR = '[data-kind="sharing-card"]';

/** Time when the user completed each tour, by name of the tour. */
type CompletedTours = Record<string, string | null> | null;

/** Explains the group cards to new users, once the first card is visible. */
export default function NetworkTour() {
  const { t } = useHomeTexts();
  const [isOpen, setOpen] = useState(false);
  const { data: completedTours, mutate } = useSWR<CompletedTours>('/getUserOnboarding', fetchUms, {
    dedupingInterval: 30_000,
  });
  const isNew = completedTours !== undefined && !completedTours?.network;

  useEffect(() => {
    if (!isNew) return undefined;
    return queuePrompt('tour of network', {
      isOptional: true,
      isDue: () => document.querySelector(CARD_SELECTOR),
      open: async () => {
        await TourStop.preload();
        setOpen(true);
      },
    });
  }, [isNew]);

  if (!isOpen) return null;
  const endTour = () => {
    setOpen(false);
    void mutate({ ...completedTours, network: new Date().toISOString() }, { revalidate: false });
    void umsClient.post('/updateOnBoarding', { column: 'network' });
  };
  return (
    <Suspense>
      <TourStop
        target={CARD_SELECTOR}
        title={t('tutorial-network-sharing-group-title')}
        content={t('tutorial-network-sharing-group-content')}
        labels={{ back: undefined, next: t('tutorial-next') }}
        onNext={endTour}
        onSkip={endTour}
      />
    </Suspense>
  );
}
