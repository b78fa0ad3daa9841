import { useState } from 'react';
import { CheckboxField } from '@/kit/fields/CheckboxField';
import { FormErrors } from '@/kit/fields/FormErrors';
import { PasswordField } from '@/kit/fields/PasswordField';
import { SelectField } from '@/kit/fields/SelectField';
import { TextField } from '@/kit/fields/TextField';
import { useInput } from '@/kit/fields/useInput';
import { PaymentScope } from '@/kit/payment/PaymentScope';
import { BaseStore, createInstance } from '@/lib/BaseStore';
import { ModalStore } from '@/stores/ModalStore';
import { Button } from '../buttons/Button';
import { BirthdayField } from '../fields/BirthdayField';
import { firstBirthday } from '../fields/birthday';
import { Checkbox } from '../fields/Checkbox';
import { CityAutoCompleteField } from '../fields/CityAutoCompleteField';
import { Dropdown } from '../fields/Dropdown';
import { Form, type FormEntry } from '../fields/Form';
import { GeoSuggestField } from '../fields/GeoSuggestField';
import { HelpLink } from '../fields/HelpLink';
import { Input } from '../fields/Input';
import { SwitchRow } from '../fields/SwitchRow';
import { Tooltip } from '../overlays/Tooltip';
import { countries, longMail } from './hardSamples';
import { Sample } from './Sample';

const store = createInstance(
  class extends BaseStore {
    empty = '';
    name = 'Maria';
    short = 'M';
    code = '';
    notes =
      'A text of several lines, in a field that grows with what is written in it, so that all of it can be read at once.';
    card = '4242424242424242';
    expiry = '1228';
    phone = '';
    price: number | null = 12.5;
    birthday: Date | null = null;
    from: Date | null = new Date(2024, 2, 5);
    city = '';
    country = 'PT';
    email = longMail;
    language = 'it';
    relation = '';
    news = true;
    terms = 0;
    visible = 1;
    privacy = { all: true, friends: false };
    googleLocations: unknown = undefined;
  },
);

const languages = [
  { input: 'Italiano', output: 'it' },
  { input: 'English', output: 'en' },
  { input: 'Español', output: 'es' },
];
const services = ['Films', 'Films and series', 'Family films', 'Music for the family', 'Books'];
const tooltip = { title: 'VersionNotSupported.button', description: 'Regex.password' } as const;

const entries: FormEntry[] = [
  { form: 'input', entry: 'name', title: 'LoginOrSignup.Signup.name', half: true, validator: { min: 2 } },
  {
    form: 'input',
    entry: 'short',
    title: 'LoginOrSignup.Signup.surname',
    half: true,
    validator: { min: 2 },
  },
  {
    form: 'dropdown',
    entry: 'language',
    title: 'LoginOrSignup.CompleteSignup.countryResidence',
    data: languages,
    tooltip,
  },
  { form: 'switch', entry: 'visible', title: 'LoginOrSignup.CompleteSignup.checkBox' },
  { form: 'checkbox', entry: 'terms', title: 'LoginOrSignup.CompleteSignup.checkBox' },
  { form: 'promoinput', entry: 'code', helpTitle: 'LoginOrSignup.CompleteSignup.promoCode' },
];

function openForm() {
  ModalStore.setForm('VersionModal', {
    store,
    forms: entries.slice(0, 2),
    entries: ['name', 'short'],
    validators: [{ min: 2 }, { min: 2 }],
    onPress: async () => {
      await new Promise((done) => setTimeout(done, 1500));
      ModalStore.success('form');
    },
  });
}

function KitFields() {
  const [city, setCity] = useState('');
  const [birthday, setBirthday] = useState(firstBirthday);
  const [country, setCountry] = useState('');
  const [text, change] = useInput();
  return (
    <>
      <TextField label="Name" value={text} onChange={change} />
      <TextField label="Filled" defaultValue="Maria" helperText="A hint" />
      <TextField label="Wrong" defaultValue="M" errors={['X Too short', 'X A second thing']} />
      <TextField label="Disabled" defaultValue="maria@mivelo.test" disabled />
      <PasswordField label="Password" defaultValue="secret" />
      <SelectField
        labelTitle="Country"
        items={languages.map(({ input }) => input)}
        value={country}
        onChange={({ target }) => setCountry(target.value)}
      />
      <SelectField
        labelTitle="Country"
        items={languages.map(({ input }) => input)}
        value=""
        onChange={({ target }) => setCountry(target.value)}
        errorMsg={<FormErrors errors={['X Select a valid country']} />}
      />
      <BirthdayField value={birthday} onChange={setBirthday} />
      <CityAutoCompleteField label="City" country="US" state="TX" value={city} onChangeCity={setCity} />
      <CheckboxField>Send me news</CheckboxField>
      <CheckboxField errors={['X This field is required']}>I accept the terms</CheckboxField>
    </>
  );
}

export default function Fields() {
  return (
    <>
      <Sample name="text">
        <Input store={store} entry="empty" title="LoginOrSignup.Signup.name" placeholder="e.g. Tom" />
        <Input store={store} entry="name" title="LoginOrSignup.Signup.name" tooltip={tooltip} />
        <Input store={store} entry="short" title="LoginOrSignup.Signup.surname" validator={{ min: 2 }} />
        <Input store={store} entry="email" title="LoginOrSignup.Signup.name" tooltip={tooltip} />
        <Input store={store} entry="name" title="LoginOrSignup.Signup.name" disabled />
        <Input
          store={store}
          entry="empty"
          title="LoginOrSignup.Signup.name"
          placeholder="e.g. Tom"
          disabled
        />
        <Input store={store} entry="notes" title="LoginOrSignup.CompleteSignup.informativeMessage" textarea />
      </Sample>
      <Sample name="with hints, upper case, a button">
        <Input
          store={store}
          entry="empty"
          title="LoginOrSignup.Signup.name"
          hint={services}
          placeholder="Type “fam”"
        />
        <Input
          store={store}
          entry="code"
          title="LoginOrSignup.CompleteSignup.promoCode"
          textCase="uppercase"
        />
        <Input
          store={store}
          entry="name"
          title="LoginOrSignup.Signup.name"
          button={{ icon: 'md-share', clipboard: 'Maria', 'aria-label': 'Copy' }}
        />
      </Sample>
      <Sample name="masks">
        <Input store={store} entry="card" title="LoginOrSignup.Signup.name" mask="creditCard" />
        <Input store={store} entry="expiry" title="LoginOrSignup.Signup.name" mask="expiryDate" />
        <Input
          store={store}
          entry="phone"
          title="LoginOrSignup.Signup.name"
          mask="phoneNumber"
          placeholder="e.g. +39 333 1234567"
        />
        <Input
          store={store}
          entry="price"
          title="LoginOrSignup.Signup.name"
          mask="currency.GBP"
          placeholder="e.g. 4.99"
        />
      </Sample>
      <Sample name="dates and places">
        <Input
          store={store}
          entry="birthday"
          type="date"
          title="LoginOrSignup.CompleteSignup.dateOfBirth"
          placeholder="e.g. 17 March 1987"
          max={new Date()}
        />
        <Input store={store} entry="from" type="date" title="LoginOrSignup.CompleteSignup.dateOfBirth" />
        <Input
          store={store}
          entry="city"
          type="city"
          title="LoginOrSignup.CompleteSignup.cityResidence"
          placeholder="e.g. Rome"
        />
        <GeoSuggestField
          target={store}
          entry="googleLocations"
          title="LoginOrSignup.CompleteSignup.cityResidence"
        />
      </Sample>
      <Sample name="payment">
        <PaymentScope>
          <Form
            store={store}
            entries={[
              {
                form: 'input',
                entry: 'empty',
                title: 'LoginOrSignup.Signup.name',
                stripe: 'number',
                id: 'number',
              },
              {
                form: 'input',
                entry: 'empty',
                title: 'LoginOrSignup.Signup.name',
                stripe: 'expiry',
                id: 'expiry',
                half: true,
              },
              {
                form: 'input',
                entry: 'empty',
                title: 'LoginOrSignup.Signup.name',
                stripe: 'cvc',
                id: 'cvc',
                half: true,
              },
              {
                form: 'input',
                entry: 'empty',
                title: 'LoginOrSignup.Signup.name',
                stripe: 'iban',
                id: 'iban',
              },
            ]}
          />
        </PaymentScope>
      </Sample>
      <Sample name="choices">
        <Dropdown
          store={store}
          entry="language"
          data={languages}
          title="LoginOrSignup.CompleteSignup.countryResidence"
        />
        <Dropdown
          store={store}
          entry="relation"
          data={languages}
          title="LoginOrSignup.CompleteSignup.countryResidence"
          placeholder="Choose"
        />
        <Dropdown
          store={store}
          entry="country"
          data={countries}
          title="LoginOrSignup.CompleteSignup.countryResidence"
        />
        <Dropdown
          store={store}
          entry="language"
          data={languages}
          title="LoginOrSignup.CompleteSignup.countryResidence"
          disabled
        />
        <Checkbox store={store} entry="news" title="LoginOrSignup.CompleteSignup.checkBox" />
        <Checkbox store={store} entry="privacy.all" singular="privacy" title="DialogModal.confirm" />
        <Checkbox store={store} entry="privacy.friends" singular="privacy" title="DialogModal.cancel" />
        <Checkbox store={store} entry="news" title="DialogModal.confirm" disabled />
        <SwitchRow
          store={store}
          entry="visible"
          title="IconName.year"
          placeholder="DialogModal.confirm"
          tooltip={tooltip}
        />
        <SwitchRow store={store} entry="terms" title="DialogModal.confirm" />
        <SwitchRow store={store} entry="news" title="DialogModal.confirm" disabled />
      </Sample>
      <Sample name="a form">
        <Form store={store} entries={entries} onSubmit={openForm} />
        <Button lower outline onPress={openForm}>
          in a modal
        </Button>
      </Sample>
      <Sample name="help">
        <HelpLink
          text="DialogModal.confirm"
          iconName="md-help-circle"
          iconColor="violet"
          onPressHelp={() => undefined}
        />
        <Tooltip {...tooltip} icon>
          Explained
        </Tooltip>
      </Sample>
      <Sample name="newer fields">
        <KitFields />
      </Sample>
    </>
  );
}
