import { useMicroFrontend } from '@/kit/microFrontend/MicroFrontendContext';
import type { TextKeyOf, TypedTexts } from '@/lib/translation/TypedTexts';
import { useTranslation } from '@/lib/translation/useTranslation';
import { failureText } from '@/services/failureText';
import type en from '../texts/phone/en';
import { useWizard } from './useWizard';

type PhoneKey = TextKeyOf<typeof en>;

export const usePhoneTexts: () => TypedTexts<typeof en> = useTranslation;

/** API errors about a number or code. */
const textKeyByReason = new Map<string, PhoneKey>([
  ['invalid', 'Create.codeValidation.invalid_code'],
  ['invalid_code', 'Create.codeValidation.invalid_code'],
  ['no_code_found', 'Create.codeValidation.no_code_found'],
  ['too_many_tries', 'Create.codeValidation.too_many_tries'],
  ['too_many_request', 'Create.codeValidation.too_many_request'],
  ['alreadyVerified', 'Create.codeValidation.alreadyVerified'],
]);

/** The entered phone number. Only for `observer` components. */
export function usePhoneNumber() {
  const { t } = usePhoneTexts();
  const { setError } = useMicroFrontend();
  const { phone = '', phonePrefix = 39, confirmedPhone } = useWizard().draft;
  const cellphone = `+${phonePrefix}${phone}`;

  return {
    typed: { area: `+${phonePrefix}`, digits: phone },
    cellphone,
    isConfirmed: cellphone === confirmedPhone,
    report(failure: unknown, fallback: PhoneKey) {
      const messageFor = (reason: string) => {
        const key = textKeyByReason.get(reason);
        return key && t(key);
      };
      setError(failureText(failure, t(fallback), messageFor));
    },
  };
}
