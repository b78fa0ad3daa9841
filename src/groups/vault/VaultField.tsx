import { observer } from 'mobx-react-lite';
import { translate } from '@/i18n/Translate';
import { CopyIcon } from '@/icons/CopyIcon';
import { EyeIcon } from '@/icons/EyeIcon';
import { MvIconButton } from '@/kit/buttons/MvIconButton';
import type { VaultItem } from '@/kit/credentials/credentialKinds';
import { TextField } from '@/kit/fields/TextField';
import { CryptoStore } from './CryptoStore';
import { copyCredential } from './copyCredential';

/** Fixed length, to hide the length of the value. */
const DOTS = '••••••••';

interface VaultFieldProps {
  name: keyof VaultItem;
  isMasked: boolean;
  /** Without this function, the value can only be copied. */
  onShow?: () => void;
  /** Validation errors. Without this prop, the field is read-only. */
  errors?: readonly string[];
}

/** One of the credentials, with a button that shows the value or, once it is visible, copies it. */
export const VaultField = observer(function VaultField({ name, isMasked, onShow, errors }: VaultFieldProps) {
  const value = CryptoStore.item[name] ?? '';
  const label = translate(`Form.${name}.title`);
  const canShow = isMasked && onShow;
  const isPasswordMasked = isMasked && name === 'password';
  const buttonKey = canShow ? 'Vaultlet.Manager.button.show' : 'Vaultlet.Manager.button.copy';

  const fieldProps = errors
    ? {
        value,
        errors,
        // Password managers fill the password into each field of this type, so the others are masked by style.
        type: isPasswordMasked ? 'password' : 'text',
        className: isMasked ? 'VaultletManager--masked' : undefined,
        // Keeps the browser from filling in the owner's personal login.
        autoComplete: isPasswordMasked ? 'new-password' : 'off',
        autoCapitalize: 'none',
        spellCheck: false,
        onChange: ({ target }: { target: HTMLInputElement }) => CryptoStore.type(name, target.value),
      }
    : {
        value: isMasked && value ? DOTS : value,
        readOnly: true,
        helperText: !value && translate('Form.vaultlet.empty'),
      };

  return (
    <TextField
      {...fieldProps}
      label={label}
      endAdornment={
        value && (
          <MvIconButton
            className="OutlinedField--button"
            aria-label={`${translate(buttonKey)}: ${label}`}
            onClick={() => (canShow ? onShow() : copyCredential(name, isMasked))}
          >
            {canShow ? <EyeIcon /> : <CopyIcon />}
          </MvIconButton>
        )
      }
    />
  );
});
