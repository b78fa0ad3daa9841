import { AppUpdate, AppUpdateAvailability } from '@capawesome/capacitor-app-update';
import { useEffect } from 'react';
import { openStorePage } from '@/device/openStorePage';
import { logoImage } from '@/icons/logoImage';
import { ToolsIllustration } from '@/icons/ToolsIllustration';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { Text } from '@/ui/text/Text';
import './VersionNotSupported.css';

async function runImmediateUpdate(): Promise<void> {
  const { updateAvailability, immediateUpdateAllowed } = await AppUpdate.getAppUpdateInfo();
  if (updateAvailability !== AppUpdateAvailability.UPDATE_AVAILABLE || !immediateUpdateAllowed) return;
  await AppUpdate.performImmediateUpdate();
}

export default function VersionNotSupported() {
  useEffect(() => {
    runImmediateUpdate().catch(console.warn);
  }, []);

  return (
    <div className="VersionNotSupported">
      <header>
        <img src={logoImage} alt="logo" width="32" height="32" />
      </header>
      <main>
        <ToolsIllustration />
        <h1>
          <Text id="VersionNotSupported.title" />
        </h1>
        <hr />
        <p>
          <Text id="VersionNotSupported.description" />
        </p>
        <FlatButton variant="contained" fullWidth onClick={() => openStorePage().catch(console.warn)}>
          <Text id="VersionNotSupported.button" /> →
        </FlatButton>
      </main>
    </div>
  );
}
