import { Fragment, type ReactNode } from 'react';
import { PasswordField } from '../fields/PasswordField';
import { TextField } from '../fields/TextField';
import type { VaultItem } from './credentialKinds';
import { useCredentialTexts } from './useCredentialTexts';

type Field = keyof VaultItem;

interface CredentialFieldsProps {
  names: readonly Field[];
  /** In place of the usual ones. */
  labels?: Partial<Record<Field, string>>;
  item: Partial<VaultItem>;
  errorsOf: (name: Field) => string[];
  onChange: (name: Field, value: string) => void;
  /** Below the password. */
  children?: ReactNode;
}

/** Where the credentials of a group are typed. Put it into an `unrecorded` form. */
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
          // The browser must not put the user's own log-in here.
          autoComplete={name === 'password' ? 'new-password' : 'off'}
          autoCapitalize="none"
          spellCheck={false}
          onChange={({ target }) => onChange(name, target.value)}
        />
        {name === 'password' && children}
      </Fragment>
    );
  });
}
