import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { isNative } from '@/device/platform';
import { LanguageStore } from '@/i18n/LanguageStore';
import { loadWithRetry } from '@/services/onServiceBack';
import { UserStore } from '@/stores/UserStore';
import { Dropdown } from '@/ui/fields/Dropdown';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { languages } from '../languages';
import { SettingStore } from '../SettingStore';

const italianFirst = [...languages].sort((a, b) => Number(b.output === 'it') - Number(a.output === 'it'));

/** Binds the field to the current language instead of the saved one. */
const currentLanguage = {
  get code() {
    return LanguageStore.l;
  },
  set: (_path: string, code: unknown) => void SettingStore.chooseLanguage(String(code)),
};

export const ApplicationForm = observer(function ApplicationForm() {
  useEffect(() => (isNative() ? loadWithRetry(SettingStore.loadApplication) : undefined), []);
  return (
    <>
      {SettingStore.nextLanguage && <TopProgressBar isFixed />}
      <Dropdown
        store={currentLanguage}
        entry="code"
        title="AccountSettings.appLanguageTitle"
        data={italianFirst}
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
          disabled={SettingStore.mobileBandwidthSavings === undefined}
        />
      )}
    </>
  );
});
