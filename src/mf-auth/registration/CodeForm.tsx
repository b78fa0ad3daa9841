import { type ReactNode, useState } from 'react';
import { FlatButton } from '@/kit/buttons/FlatButton';
import { useAction } from '@/kit/buttons/useAction';
import { CodeField, type CodeFieldProps } from '@/kit/fields/CodeField';
import { CODE_LENGTH } from '@/kit/fields/PinSlots';
import { useTexts } from '../useTexts';

interface CodeFormProps extends Pick<CodeFieldProps, 'hasLetters' | 'readsMessages'> {
  label: string;
  onSubmit: (code: string) => unknown;
  /** Shown below the button: a link to request another code. */
  children: ReactNode;
}

export function CodeForm({ label, onSubmit, children, ...fieldProps }: CodeFormProps) {
  const { t } = useTexts();
  const [code, setCode] = useState('');
  const { run: submit, isBusy } = useAction(onSubmit);
  const isReady = code.length === CODE_LENGTH;

  return (
    <form
      className="DeviceRegistration--form"
      onSubmit={(event) => {
        event.preventDefault();
        if (isReady) void submit(code);
      }}
    >
      <p>{t('PinLogin.Step3Description')}</p>
      <CodeField label={t('PinLogin.Step3Title')} value={code} onChange={setCode} {...fieldProps} />
      <FlatButton type="submit" variant="contained" fullWidth disabled={!isReady} busy={isBusy}>
        {label}
      </FlatButton>
      {children}
    </form>
  );
}
