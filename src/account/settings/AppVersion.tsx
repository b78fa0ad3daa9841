import { useEffect, useState } from 'react';
import { readAppVersion } from '@/device/appVersion';
import { settings } from '@/services/settings';

/** Which version the user has. */
export function AppVersion() {
  const [version, setVersion] = useState<string>(settings.VERSION);
  useEffect(() => void readAppVersion().then(setVersion), []);
  return version;
}
