import { useEffect, useState } from 'react';
import { isNative } from '@/device/platform';
import { settings } from '@/services/settings';
import { Text } from '@/ui/text/Text';

async function installedVersion(): Promise<string> {
  const { App } = await import('@capacitor/app');
  return (await App.getInfo()).version;
}

/** Which build the user has: on a phone, the one that is installed. */
export function AppVersion() {
  const [version, setVersion] = useState<string>(settings.VERSION);
  useEffect(() => {
    if (isNative()) installedVersion().then((installed) => installed && setVersion(installed), console.warn);
  }, []);
  return (
    <p>
      <Text id="AccountSettings.version" /> <strong>{version}</strong>
    </p>
  );
}
