import { useState } from 'react';
import { isNative } from '@/device/platform';
import { useConfigurations, useUserInfo } from '@/kit/data/userHooks';
import { Experiment, useVariant } from '@/kit/experiments/Experiment';
import { ExperimentsProvider } from '@/kit/experiments/ExperimentsProvider';
import { useIsWide } from '@/kit/hooks/useIsWide';
import { useParameters } from '@/kit/hooks/useParameters';
import { KitSnackbar } from '@/kit/messages/KitSnackbar';
import { useScreenParams } from '@/kit/microFrontend/ScreenParams';
import { ExperienceBookingDrawer } from '../booking/ExperienceBookingDrawer';
import { ExperiencePriceDetails } from '../booking/ExperiencePriceDetails';
import { initialSteps } from '../booking/steps';
import type { ExperienceRecord } from '../ExperienceRecord';
import { ExperienceState } from '../ExperienceState';
import { experiencesOf } from '../experiencesOf';
import { ExperienceInviteDrawer } from '../invite/ExperienceInviteDrawer';
import { StoryCarousel } from '../story/StoryCarousel';
import { ExperienceBody } from './ExperienceBody';
import { ExperienceTopBar } from './ExperienceTopBar';
import { PriceBar } from './PriceBar';
import './ExperienceDetailPage.css';

/**
 * Whether the page is shown: only on narrow screens and to users in the market test. In the native app, the
 * configuration must enable it as well.
 */
function useIsOpen(): boolean {
  const { data: configurations } = useConfigurations();
  const isWide = useIsWide();
  const isInTest = useVariant() === 'B';
  const isEnabledInApp = Boolean(Number(configurations?.['frontEnd.show.experiences.on.app.mobile']));
  return !isWide && isInTest && (!isNative() || isEnabledInApp);
}

function Page({ record }: { record: ExperienceRecord }) {
  const { admin, carousel, details, description } = record;
  const [isContactRefused, setContactRefused] = useState(false);
  return (
    <main className="ExperienceDetailPage" lang="it">
      <ExperienceTopBar admin={admin} onContact={() => setContactRefused(true)} />
      <StoryCarousel content={carousel} />
      <ExperienceBody details={details} admin={admin} description={description} />
      <PriceBar price={details.price} />
      <ExperiencePriceDetails details={details} />
      <ExperienceBookingDrawer details={details} />
      <ExperienceInviteDrawer />
      <KitSnackbar
        open={isContactRefused}
        onClose={() => setContactRefused(false)}
        variant="warning"
        message="Puoi contattare l'organizzatore solo dopo aver prenotato"
      />
    </main>
  );
}

function Experience() {
  const { id } = useScreenParams();
  const { marketCountry } = useUserInfo();
  const { text } = useParameters();
  const isOpen = useIsOpen();
  const record = isOpen && experiencesOf(marketCountry ?? '').find((one) => one.id === id);
  if (!record) return null;
  const hasDate = record.details.dates.some((date) => String(date) === text('date'));
  return (
    <ExperienceState key={id} steps={initialSteps(text('modal'), hasDate)}>
      <Page record={record} />
    </ExperienceState>
  );
}

/** Page of an experience with its booking. Empty for users who aren't in the market test. */
export default function ExperienceDetailPage() {
  return (
    <ExperimentsProvider>
      <Experiment name="EXPERIENCE_POC" defaultVariant="A">
        <Experience />
      </Experiment>
    </ExperimentsProvider>
  );
}
