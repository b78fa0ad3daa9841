import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { Trans } from '@/lib/translation/Trans';
import { freeMonthsTexts } from './bannerTexts';
import { HomeBanner, Pill } from './HomeBanner';

/** Advertises the promotion that pays the owner's share of a new group. */
export function FreeMonthsHomeBanner({ onClick }: { onClick: () => void }) {
  const { t } = useNamespacedTranslation('FreeForYouBanner', freeMonthsTexts);
  return (
    <HomeBanner
      className="HomeBanner--round"
      title={<Trans t={t} i18nKey="title" components={{ 1: <Pill /> }} />}
      description={t('desc')}
      button={t('button')}
      onClick={onClick}
    />
  );
}
