import {
  matches,
  maxLength,
  minLength,
  norEqualsToValidator,
  OnlyLettersValidator,
} from '@/kit/fields/rules';
import type { FormRules } from '@/kit/fields/validate';
import { isLegalAge } from '@/ui/fields/isLegalAge';
import { rule } from '@/ui/fields/rule';

const ALL = ['All'];
const AMERICANS = ['US'];

/** Validation groups for a market. */
export const groupsFor = (marketCountry: string) => [...ALL, marketCountry];

export const personalRules = {
  firstName: [
    minLength(1, rule('EditFinancialDetailsData.errors.firstName.isEmpty', ALL)),
    OnlyLettersValidator(rule('EditFinancialDetailsData.errors.firstName.invalidName', ALL)),
    norEqualsToValidator('lastName', rule('EditFinancialDetailsData.errors.firstName.equalsLastName', ALL)),
  ],
  lastName: [
    minLength(1, rule('EditFinancialDetailsData.errors.lastName.isEmpty', ALL)),
    OnlyLettersValidator(rule('EditFinancialDetailsData.errors.lastName.invalidName', ALL)),
    norEqualsToValidator('firstName', rule('EditFinancialDetailsData.errors.lastName.equalsFirstname', ALL)),
  ],
  birthday: [isLegalAge(rule('EditFinancialDetailsData.errors.birthday.invalidDate', ALL))],
  address: [minLength(1, rule('EditFinancialDetailsData.errors.address.isEmpty', ALL))],
  city: [minLength(1, rule('EditFinancialDetailsData.errors.city.isEmpty', ALL))],
  postalCode: [minLength(1, rule('EditFinancialDetailsData.errors.postalCode.isEmpty', ALL))],
  ssn: [
    matches(/^\d+$/, rule('EditFinancialDetailsData.errors.ssn.onlyNumbers', AMERICANS)),
    minLength(4, rule('EditFinancialDetailsData.errors.ssn.len', AMERICANS)),
    maxLength(4, rule('EditFinancialDetailsData.errors.ssn.len', AMERICANS)),
  ],
} satisfies FormRules;
