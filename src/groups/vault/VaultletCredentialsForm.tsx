import { type FormEvent, useState } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Translate } from '@/i18n/Translate';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { TextField } from '@/kit/fields/TextField';
import { useValidation } from '@/kit/fields/useValidation';
import { unrecorded } from '@/kit/unrecorded';
import { PasswordField } from '@/ui/fields/PasswordField';
import type { VaultItem } from '../post/Credentials';
import { type CredentialKind, fieldsOf } from './credentialKinds';
import { isFilledIn } from './isFilledIn';

type Field = keyof VaultItem;

const labels: Partial<Record<Field, TextKey>> = {
  username: 'EditVaultletModal.username',
  password: 'EditVaultletModal.password',
  street: 'EditVaultletModal.address',
  cap: 'Form.cap.title',
  city: 'Form.city.title',
};

interface VaultletCredentialsFormProps {
  kind: CredentialKind;
  /** The service has an address of its own, so the owner needs to give none. */
  hasOwnAddress: boolean;
  onSubmit: (item: Partial<VaultItem>) => unknown;
}

/** The fields for a group's first credentials. What is typed stays here until it is saved. */
export function VaultletCredentialsForm({ kind, hasOwnAddress, onSubmit }: VaultletCredentialsFormProps) {
  const names = fieldsOf(kind, hasOwnAddress);
  const [typed, setTyped] = useState<Partial<VaultItem>>({});
  const item = Object.fromEntries(names.map((name) => [name, typed[name] ?? '']));
  const rules = Object.fromEntries(names.map((name) => [name, [isFilledIn]]));
  const { isValid, errorsOf, form } = useValidation(rules, item, { prefix: '' });
  const saving = useAction(() => onSubmit(item));

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (isValid()) void saving.run();
  };

  return (
    <form
      {...unrecorded}
      ref={form}
      className="VaultletCredentialsForm"
      noValidate
      autoComplete="off"
      onSubmit={submit}
    >
      {names.map((name) => {
        const Control = name === 'password' ? PasswordField : TextField;
        const label =
          labels[name] ?? (kind === 'ADDRESS' ? 'EditVaultletModal.link' : 'Form.serviceLink.title');
        return (
          <Control
            key={name}
            label={<Translate name={label} />}
            value={item[name]}
            errors={errorsOf(name)}
            // The browser must not put the user's own log-in here.
            autoComplete={name === 'password' ? 'new-password' : 'off'}
            autoCapitalize="none"
            spellCheck={false}
            onChange={({ target }) => setTyped({ ...typed, [name]: target.value })}
          />
        );
      })}
      <FlatButton type="submit" variant="contained" fullWidth busy={saving.isBusy}>
        <Translate name="EditVaultletModal.save" />
      </FlatButton>
    </form>
  );
}
