import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { LanguageStore } from '@/i18n/LanguageStore';
import { notRecorded } from '@/kit/notRecorded';
import { loadWithRetry } from '@/services/onServiceBack';
import { UserStore } from '@/stores/UserStore';
import { Form } from '@/ui/fields/Form';
import { SettingStore } from '../SettingStore';
import { addressExamples } from './addressExamples';
import { useIsVerified } from './useIsVerified';

export const GeneralInfoForm = observer(function GeneralInfoForm() {
  const isLocked = useIsVerified();
  useEffect(() => {
    if (SettingStore.countries.length === 0) return loadWithRetry(SettingStore.getCountries);
  }, []);

  const [address, postalCode, city] = (addressExamples[UserStore.user.country ?? ''] ?? []).map(
    (example) => LanguageStore.get('Form.forExample') + example,
  );
  return (
    <div {...notRecorded}>
      <Form
        store={SettingStore}
        entries={[
          {
            form: 'dropdown',
            entry: 'user.countryBirth',
            title: 'AccountSettings.countryBirthTitle',
            placeholder: 'AccountSettings.countryBirthPlaceholder',
            data: SettingStore.countries,
            disabled: isLocked || SettingStore.countries.length === 0,
          },
          {
            form: 'input',
            entry: 'user.address',
            title: 'Form.address.title',
            placeholder: address,
            autoComplete: 'street-address',
            spellCheck: false,
            disabled: isLocked,
          },
          {
            form: 'input',
            entry: 'user.postalCode',
            title: 'Form.cap.title',
            placeholder: postalCode,
            autoComplete: 'postal-code',
            disabled: isLocked,
          },
          {
            form: 'input',
            entry: 'user.countryResidence',
            title: 'AccountSettings.countryResidenceTitle',
            placeholder: 'AccountSettings.countryResidencePlaceholder',
            disabled: true,
          },
          {
            form: 'input',
            entry: 'user.state',
            title: 'AccountSettings.stateTitle',
            placeholder: 'AccountSettings.statePlaceholder',
            visible: UserStore.isUSA,
            disabled: true,
          },
          {
            form: 'input',
            entry: 'user.city',
            title: 'AccountSettings.cityTitle',
            placeholder: city,
            autoComplete: 'address-level2',
            spellCheck: false,
            disabled: isLocked || UserStore.isUSA,
          },
        ]}
      />
    </div>
  );
});
