import { useState } from 'react';
import { EyeIcon } from '@/icons/EyeIcon';
import { EyeOffIcon } from '@/icons/EyeOffIcon';
import { MvIconButton } from '../buttons/MvIconButton';
import { type OwnTexts, useNamespacedTranslation } from '../hooks/useNamespacedTranslation';
import { notRecorded } from '../notRecorded';
import { TextField, type TextFieldProps } from './TextField';

const texts: OwnTexts = {
  en: { show: 'toggle password visibility' },
  es: { show: 'mostrar u ocultar la contraseña' },
  it: { show: 'mostra o nascondi la password' },
  pt: { show: 'mostrar ou ocultar a palavra-passe' },
};

export function PasswordField(props: Omit<TextFieldProps, 'type' | 'endAdornment'>) {
  const { t } = useNamespacedTranslation('PasswordField', texts);
  const [isShown, setShown] = useState(false);
  return (
    <TextField
      autoCapitalize="none"
      spellCheck={false}
      {...notRecorded}
      {...props}
      type={isShown ? 'text' : 'password'}
      endAdornment={
        <MvIconButton
          aria-label={t('show')}
          className="OutlinedField--button"
          aria-pressed={isShown}
          onClick={() => setShown(!isShown)}
        >
          {isShown ? <EyeOffIcon /> : <EyeIcon />}
        </MvIconButton>
      }
    />
  );
}
