import { useIsWide } from '@/kit/hooks/useIsWide';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { Trans } from '@/lib/translation/Trans';
import { oneMillionTexts } from './bannerTexts';
import { HomeBanner } from './HomeBanner';
import './OneMillionPromoBanner.css';

interface OneMillionPromoBannerProps {
  amount: string;
  onClick: () => void;
  end?: number | undefined;
}

/** Advertises a discount on the user's next share. */
export function OneMillionPromoBanner({ amount, onClick, end }: OneMillionPromoBannerProps) {
  const { t } = useNamespacedTranslation('OneMillionPromoBanner', oneMillionTexts);
  return (
    <HomeBanner
      title={<Trans t={t} i18nKey="title" components={{ 1: <span className="HomeBanner--loud" /> }} />}
      description={
        <>
          {t('desc')}
          <br />
          <Trans
            t={t}
            i18nKey="desc2"
            values={{ amount }}
            components={{ 1: <b className="HomeBanner--discount" /> }}
          />
        </>
      }
      button={useIsWide() && t('button')}
      onClick={onClick}
      end={end}
    />
  );
}
