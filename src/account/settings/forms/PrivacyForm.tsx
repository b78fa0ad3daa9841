import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { Form } from '@/ui/fields/Form';
import { SettingStore } from '../SettingStore';

export const PrivacyForm = observer(function PrivacyForm({ callback }: { callback?: () => void }) {
  const audiences = [
    { input: LanguageStore.get('AccountSettings.privacyAll'), output: 'all' },
    { input: LanguageStore.get('AccountSettings.privacyFriends'), output: 'friends' },
    { input: LanguageStore.get('AccountSettings.privacyMe'), output: 'me' },
  ];
  return (
    <Form
      store={SettingStore}
      entries={[
        {
          form: 'dropdown',
          entry: 'privacy.privacyProfile',
          title: 'AccountSettings.privacyProfileTitle',
          data: audiences,
          callback,
        },
        {
          form: 'dropdown',
          entry: 'privacy.privacyContacts',
          title: 'AccountSettings.privacyContactsTitle',
          data: audiences,
          callback,
        },
      ]}
    />
  );
});
