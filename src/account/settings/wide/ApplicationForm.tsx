import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { isNative } from '@/device/platform';
import { LanguageStore } from '@/i18n/LanguageStore';
import { settings } from '@/services/settings';
import { SettingStore } from '@/stores/SettingStore';
import { UserStore } from '@/stores/UserStore';
import { Button } from '@/ui/buttons/Button';
import { Dropdown } from '@/ui/fields/Dropdown';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { Text } from '@/ui/text/Text';
import { showDeleteAccountDialog } from '../../leaving/deleteAccount';
import { languages } from '../languages';

/** The choice is the language on screen, whatever is saved. */
const shownLanguage = {
  get code() {
    return LanguageStore.l;
  },
  set: (_path: string, code: unknown) => void SettingStore.chooseLanguage(String(code)),
};

async function installedVersion(): Promise<string> {
  const { App } = await import('@capacitor/app');
  return (await App.getInfo()).version;
}

function Version() {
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

/** How the app works for the user, and the way out of it. */
export const ApplicationForm = observer(function ApplicationForm() {
  return (
    <>
      <Dropdown
        store={shownLanguage}
        entry="code"
        title="AccountSettings.appLanguageTitle"
        data={languages}
      />
      <SwitchRow
        store={SettingStore}
        entry="tutorial"
        title="AccountSettings.tutorialTitle"
        callback={(isOn) => UserStore.forceTutorial(Boolean(isOn))}
      />
      {isNative() && (
        <SwitchRow
          store={SettingStore}
          entry="mobileBandwidthSavings"
          title="AccountSettings.mobileBandwidthSavingsTitle"
          // Nobody has said how it stands.
          disabled={SettingStore.mobileBandwidthSavings === undefined}
        />
      )}
      <Version />
      <Button title="AccountSettings.delete" lower outline color="red" onPress={showDeleteAccountDialog} />
    </>
  );
});
