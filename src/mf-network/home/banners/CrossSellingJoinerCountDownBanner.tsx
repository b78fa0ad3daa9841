import { useCountdown } from '@/kit/countdown';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { Trans } from '@/lib/translation/Trans';
import { crossSellingTexts } from './bannerTexts';
import { HomeBanner, Pill } from './HomeBanner';
import './CrossSellingJoinerCountDownBanner.css';

const TimeLeft = ({ end }: { end: number }) => (
  <span className="HomeBanner--time" role="timer">
    {useCountdown(end).join(':')}
  </span>
);

interface CrossSellingJoinerCountDownBannerProps {
  amount: string;
  /** Undefined if the offer has no known end. */
  expireAt: number | undefined;
}

/** Advertises a second group at a reduced price. */
export function CrossSellingJoinerCountDownBanner(props: CrossSellingJoinerCountDownBannerProps) {
  const { amount, expireAt } = props;
  const { t } = useNamespacedTranslation('CrossSellingJoinerCountDownBanner', crossSellingTexts);
  return (
    <HomeBanner
      className="HomeBanner--urgent"
      title={<Trans t={t} i18nKey="title" values={{ amount }} components={{ 1: <Pill /> }} />}
      description={t('desc')}
      end={expireAt}
    >
      {expireAt && <TimeLeft end={expireAt} />}
    </HomeBanner>
  );
}
