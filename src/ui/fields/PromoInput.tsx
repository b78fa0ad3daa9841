import { useState } from 'react';
import type { TextKey } from '@/i18n/Texts';
import { Text } from '../text/Text';
import { HelpLink } from './HelpLink';
import { Input, type InputProps } from './Input';

interface PromoInputProps extends InputProps {
  /** Label of the link that reveals the field. */
  helpTitle: TextKey;
}

export function PromoInput({ helpTitle, ...input }: PromoInputProps) {
  const [isRevealed, setRevealed] = useState(false);
  if (input.disabled) return <Text id="Error.PostSignUp.disabledPromoInput" color="red" />;
  if (isRevealed) return <Input {...input} autoFocus />;
  return <HelpLink text={helpTitle} onPressHelp={() => setRevealed(true)} />;
}
