import { observer } from 'mobx-react-lite';
import { useId } from 'react';
import { useAction } from '@/kit/buttons/useAction';
import { ConnectionError } from '@/kit/messages/ConnectionError';
import { ModalStore } from '@/stores/ModalStore';
import { ToastStore } from '@/stores/ToastStore';
import { ModalButton } from '@/ui/buttons/ModalButton';
import { Form, type FormEntry } from '@/ui/fields/Form';
import { Modal } from '@/ui/overlays/Modal';
import { Text } from '@/ui/text/Text';
import { SettingStore } from '../settings/SettingStore';

const required = { min: 1 };

const load = () => Promise.all([SettingStore.load(), SettingStore.getCountries(), SettingStore.getCities()]);

async function save() {
  const modal = ModalStore.opened('profile');
  if (await SettingStore.updateAccount()) modal.success();
}

const entries = (): FormEntry[] => {
  const { _residenceCountries, countries, cities, birthdayBetween } = SettingStore;
  return [
    {
      form: 'input',
      entry: 'user.name',
      title: 'ProfileModal.name',
      placeholder: 'ProfileModal.namePlaceholder',
      validator: required,
    },
    {
      form: 'input',
      entry: 'user.surname',
      title: 'ProfileModal.surname',
      placeholder: 'ProfileModal.surnamePlaceholder',
      validator: required,
    },
    {
      form: 'dropdown',
      entry: 'user.countryResidence',
      title: 'ProfileModal.countryResidence',
      placeholder: 'ProfileModal.countryResidencePlaceholder',
      data: _residenceCountries,
      validator: required,
    },
    {
      form: 'dropdown',
      entry: 'user.countryBirth',
      title: 'ProfileModal.countryBirth',
      placeholder: 'ProfileModal.countryBirthPlaceholder',
      data: countries,
      validator: required,
    },
    {
      form: 'input',
      entry: 'user.city',
      title: 'ProfileModal.city',
      placeholder: 'ProfileModal.cityPlaceholder',
      hint: cities,
      validator: { incl: cities },
    },
    {
      form: 'input',
      type: 'date',
      entry: 'user.birthday',
      title: 'ProfileModal.birthday',
      placeholder: 'ProfileModal.birthdayPlaceholder',
      ...birthdayBetween,
      validator: { between: birthdayBetween },
    },
  ];
};

const ProfileForm = observer(function ProfileForm() {
  const id = useId();
  const saving = useAction(save);
  return (
    <>
      <Text id="ProfileModal.description" />
      <Form
        id={id}
        store={SettingStore}
        entries={entries()}
        onSubmit={saving.run}
        onInvalid={() => ToastStore.error('Button.press')}
      />
      <ModalButton title="ProfileModal.button" type="submit" form={id} busy={saving.isBusy} />
    </>
  );
});

/** Offered to features: a form for the user's personal data. */
const ProfileModal = observer(function ProfileModal() {
  const { status, failure, countries, cities } = SettingStore;
  const isLoaded = status === 'SUCCESS' && countries.length > 0 && cities.length > 0;
  return (
    <Modal target="profile" title="ProfileModal.title" closable init={load}>
      {isLoaded ? <ProfileForm /> : <ConnectionError failure={failure} onPress={load} />}
    </Modal>
  );
});

export default ProfileModal;
