import { useEffect, useState } from 'react';
import { readAppVersion } from '@/device/appVersion';
import { settings } from '@/services/settings';

export function AppVersion() {
  const [version, setVersion] = useState<string>(settings.VERSION);
  useEffect(() => void readAppVersion().then(setVersion), []);
  return version;
}
