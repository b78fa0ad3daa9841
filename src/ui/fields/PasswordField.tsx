import { useState } from 'react';
import { EyeIcon } from '@/icons/EyeIcon';
import { EyeOffIcon } from '@/icons/EyeOffIcon';
import { TextField, type TextFieldProps } from '@/kit/fields/TextField';
import { unrecorded } from '@/kit/unrecorded';
import { IconButton } from '../buttons/IconButton';

/** A password that can be looked at while it is typed. */
export function PasswordField(props: Omit<TextFieldProps, 'type' | 'endAdornment'>) {
  const [isShown, setShown] = useState(false);
  return (
    <TextField
      autoCapitalize="none"
      autoCorrect="off"
      spellCheck={false}
      {...unrecorded}
      {...props}
      type={isShown ? 'text' : 'password'}
      endAdornment={
        <IconButton
          name="IconName.password"
          className="OutlinedField--button"
          aria-pressed={isShown}
          onClick={() => setShown(!isShown)}
        >
          {isShown ? <EyeOffIcon /> : <EyeIcon />}
        </IconButton>
      }
    />
  );
}
