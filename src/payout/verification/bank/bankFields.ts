import { matches, OnlyLettersValidator, ruleOf } from '@/kit/fields/rules';
import type { FormRules } from '@/kit/fields/validate';
import type { BankNumber } from '@/lib/Money';
import { rule } from '@/ui/fields/rule';

const IBAN = /^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/;

/** Checks the format and the two check digits, which reveal typing errors. */
function isIban(text: string): boolean {
  const iban = text.toUpperCase();
  if (!IBAN.test(iban)) return false;
  const digits = [...iban.slice(4), ...iban.slice(0, 4)].map((sign) => Number.parseInt(sign, 36)).join('');
  return BigInt(digits) % 97n === 1n;
}

/** Removes the blanks and hyphens that copied numbers often contain. */
export const plainNumber = (typed: string): string => typed.replace(/[\s\p{Pd}]/gu, '');

/** Each field is its own validation group, because the fields differ by country. */
const messageFor = (field: BankNumber | 'accountHolder', message: Parameters<typeof rule>[0]) =>
  rule(message, [field]);

export const bankRules = {
  accountHolder: [
    OnlyLettersValidator(messageFor('accountHolder', 'EditBankAccountFormData.errors.notAccountHolder')),
  ],
  iban: [
    ruleOf('isIban', (value) => isIban(String(value)))(
      messageFor('iban', 'EditBankAccountFormData.errors.notIban'),
    ),
  ],
  sortCode: [matches(/^\d{6}$/, messageFor('sortCode', 'EditBankAccountFormData.errors.notSortCode'))],
  routingNumber: [
    matches(/^\d{9}$/, messageFor('routingNumber', 'EditBankAccountFormData.errors.notRoutingNumber')),
  ],
  accountNumber: [
    matches(/^\d{4,17}$/, messageFor('accountNumber', 'EditBankAccountFormData.errors.notAccountNumber')),
  ],
} satisfies FormRules;
