import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { TopProgressBar } from '@/ui/messages/TopProgressBar';
import { Screen } from '@/ui/page/Screen';
import { languages } from '../languages';
import { SettingStore } from '../SettingStore';
import { useSettings } from '../useSettings';
import '@/kit/fields/CheckMark.css';
import '@/ui/fields/ToggleRow.css';
import './phonePages.css';

/** The selected language is applied and saved immediately. */
const LanguageSettingsPage = observer(function LanguageSettingsPage() {
  return (
    <Screen {...useSettings()}>
      {SettingStore.nextLanguage && <TopProgressBar isFixed />}
      <div className="SettingsCard">
        {languages.map(({ input: name, output: code }) => (
          <label key={code} className="ToggleRow" lang={code}>
            <span className="ToggleRow--label">{name}</span>
            <input
              type="radio"
              name="language"
              className="CheckMark"
              checked={LanguageStore.l === code}
              readOnly
              // `onClick` also runs for the language that is already selected, which may never have been
              // saved.
              onClick={() => void SettingStore.switchLanguage(code)}
            />
          </label>
        ))}
      </div>
    </Screen>
  );
});

export default LanguageSettingsPage;
