import { useEffect, useState } from 'react';
import { useLocalTranslations } from '@/i18n/useLocalTranslations';
import { WarningIcon } from '@/icons/WarningIcon';
import { settings } from '@/services/settings';
import { MessageDialog } from '@/ui/messages/MessageDialog';
import { offerNewerVersion } from '../start/offerNewerVersion';
import { serverErrorTexts } from './serverErrorTexts';
import './ServerError.css';

async function fetchPicture(): Promise<string | undefined> {
  if (!settings.PICTURES) return undefined;
  const response = await fetch(`${settings.PICTURES}v1/images/search`);
  const [first] = await response.json();
  return first?.url;
}

/**
 * Error message in place of a crashed part of the app. Has its own texts, as those of the app may have failed
 * to load.
 */
export function ServerError() {
  const { t } = useLocalTranslations('ServerError', serverErrorTexts);
  const [picture, setPicture] = useState<string>();
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => {
    fetchPicture().then(setPicture, () => undefined);
    // A newer version may have fixed the error.
    void offerNewerVersion();
  }, []);

  return (
    <MessageDialog
      open
      level="page"
      header={<WarningIcon className="ServerError--sign" />}
      icon={
        <span className="ServerError--picture" data-loaded={isLoaded || undefined}>
          {picture && <img src={picture} alt="Cat" onLoad={() => setLoaded(true)} />}
        </span>
      }
      description={
        <>
          <p>{t('description')}</p>
          <p>{t('try')}</p>
        </>
      }
      onClose={() => window.location.reload()}
    />
  );
}
