import { observer } from 'mobx-react-lite';
import { LanguageStore } from '@/i18n/LanguageStore';
import { WarningIcon } from '@/icons/WarningIcon';
import { TextField } from '@/kit/fields/TextField';
import { withoutInvisible } from '@/lib/withoutInvisible';

interface PromoCodeFieldProps {
  value: string;
  onChange: (code: string) => void;
  isWrong?: boolean;
}

export const PromoCodeField = observer(function PromoCodeField({
  value,
  onChange,
  isWrong = false,
}: PromoCodeFieldProps) {
  return (
    <fieldset className="CompletionForm--section">
      <legend>{LanguageStore.get('LoginOrSignup.CompleteSignup.promoCode')}</legend>
      <TextField
        name="promoCode"
        label={LanguageStore.get('LoginOrSignup.CompleteSignup.insertPromoCode')}
        autoComplete="off"
        autoCapitalize="characters"
        spellCheck={false}
        value={value}
        onChange={({ target }) => onChange(withoutInvisible(target.value))}
        helperText={
          isWrong && (
            <span className="CompletionForm--warning" role="status">
              <WarningIcon fontSize="small" />
              {LanguageStore.get('LoginOrSignup.wrongPromoCode')}
            </span>
          )
        }
      />
    </fieldset>
  );
});
