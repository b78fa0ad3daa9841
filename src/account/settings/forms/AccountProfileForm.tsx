import { observer } from 'mobx-react-lite';
import { notRecorded } from '@/kit/notRecorded';
import { ModalStore } from '@/stores/ModalStore';
import { UserStore } from '@/stores/UserStore';
import { Form } from '@/ui/fields/Form';
import { Input } from '@/ui/fields/Input';
import { SettingStore } from '../SettingStore';
import { useIsVerified } from './useIsVerified';

/** Read-only: e-mail address and phone number are changed by a verification. */
const Contacts = observer(function Contacts() {
  return (
    <>
      <Input
        store={UserStore}
        entry="user.email"
        title="AccountSettings.emailTitle"
        placeholder="AccountSettings.emailPlaceholder"
        disabled
      />
      <Input
        store={UserStore}
        entry="user.cellphone"
        mask="phoneNumber"
        title="AccountSettings.cellphoneTitle"
        placeholder="AccountSettings.cellphonePlaceholder"
        disabled
        button={
          UserStore.hasCellphone
            ? undefined
            : {
                title: 'AccountSettings.cellphoneAddTitle',
                onPress: () => ModalStore.pending('verifyPhone'),
              }
        }
      />
    </>
  );
});

export const AccountProfileForm = observer(function AccountProfileForm() {
  const isLocked = useIsVerified();
  return (
    <div {...notRecorded}>
      <Form
        store={SettingStore}
        entries={[
          {
            form: 'input',
            entry: 'user.name',
            title: 'AccountSettings.nameTitle',
            placeholder: 'AccountSettings.namePlaceholder',
            autoComplete: 'given-name',
            spellCheck: false,
            disabled: isLocked,
            validator: { min: 2, max: 30, regex: 'name' },
          },
          {
            form: 'input',
            entry: 'user.surname',
            title: 'AccountSettings.surnameTitle',
            placeholder: 'AccountSettings.surnamePlaceholder',
            autoComplete: 'family-name',
            spellCheck: false,
            disabled: isLocked,
            validator: { min: 2, max: 30, regex: 'surname' },
          },
          { form: 'children', children: <Contacts key="contacts" /> },
          {
            form: 'input',
            entry: 'user.birthday',
            type: 'date',
            title: 'AccountSettings.birthdayTitle',
            placeholder: 'AccountSettings.birthdayPlaceholder',
            disabled: isLocked,
            ...SettingStore.birthdayBetween,
            validator: { between: SettingStore.birthdayBetween },
          },
        ]}
      />
    </div>
  );
});
