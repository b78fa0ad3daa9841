import { Fragment, type ReactNode } from 'react';
import { PasswordField } from '../fields/PasswordField';
import { TextField } from '../fields/TextField';
import type { VaultItem } from './credentialKinds';
import { useCredentialTexts } from './useCredentialTexts';

type FieldName = keyof VaultItem;

interface CredentialFieldsProps {
  names: readonly FieldName[];
  labels?: Partial<Record<FieldName, string>>;
  item: Partial<VaultItem>;
  errorsOf: (name: FieldName) => string[];
  onChange: (name: FieldName, value: string) => void;
  children?: ReactNode;
}

const autoComplete: Partial<Record<FieldName, string>> = {
  // Keeps browsers from filling in the user's own password.
  password: 'new-password',
  // Otherwise, Chrome fills the street into a search field above, and only the rest of the address into this one.
  street: 'street-address',
};

/** Inputs for the credentials of a group. Wrap them in a form with `notRecorded`. */
export function CredentialFields({
  names,
  labels,
  item,
  errorsOf,
  onChange,
  children,
}: CredentialFieldsProps) {
  const t = useCredentialTexts();
  return names.map((name) => {
    const Control = name === 'password' ? PasswordField : TextField;
    const isInvitation = name === 'link' && names.includes('street');
    return (
      <Fragment key={name}>
        <Control
          label={labels?.[name] ?? t(isInvitation ? 'invitation' : name)}
          value={item[name] ?? ''}
          errors={errorsOf(name)}
          autoComplete={autoComplete[name] ?? 'off'}
          autoCapitalize="none"
          spellCheck={false}
          onChange={({ target }) => onChange(name, target.value)}
        />
        {name === 'password' && children}
      </Fragment>
    );
  });
}
