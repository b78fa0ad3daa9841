import { PhoneDeviceIcon } from '@/icons/PhoneDeviceIcon';
import { PlayIcon } from '@/icons/PlayIcon';
import { useNamespacedTranslation } from '@/kit/hooks/useNamespacedTranslation';
import { androidAppTexts } from './bannerTexts';
import './AndroidAppBanner.css';

export function AndroidAppBanner({ address }: { address: string }) {
  const { t } = useNamespacedTranslation('AndroidAppBanner', androidAppTexts);
  return (
    <a className="HomeBanner AndroidAppBanner" href={address} target="_blank" rel="noopener">
      <PhoneDeviceIcon className="AndroidAppBanner--phone" />
      <span className="HomeBanner--texts">
        <b>{t('title')}</b>
        <span>{t('desc')}</span>
        <span className="AndroidAppBanner--badge">
          <PlayIcon />
          Android
        </span>
      </span>
    </a>
  );
}
