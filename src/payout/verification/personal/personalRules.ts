import {
  matches,
  maxLength,
  minLength,
  norEqualsToValidator,
  OnlyLettersValidator,
} from '@/kit/fields/rules';
import type { FormRules } from '@/kit/fields/validate';
import { isLegalAge } from '@/ui/fields/isLegalAge';
import { ruleOptions } from '@/ui/fields/rule';

const ALL = ['All'];
const US_ONLY = ['US'];

/** Validation groups for a market. */
export const groupsFor = (marketCountry: string) => [...ALL, marketCountry];

export const personalRules = {
  firstName: [
    minLength(1, ruleOptions('EditFinancialDetailsData.errors.firstName.isEmpty', ALL)),
    OnlyLettersValidator(ruleOptions('EditFinancialDetailsData.errors.firstName.invalidName', ALL)),
    norEqualsToValidator(
      'lastName',
      ruleOptions('EditFinancialDetailsData.errors.firstName.equalsLastName', ALL),
    ),
  ],
  lastName: [
    minLength(1, ruleOptions('EditFinancialDetailsData.errors.lastName.isEmpty', ALL)),
    OnlyLettersValidator(ruleOptions('EditFinancialDetailsData.errors.lastName.invalidName', ALL)),
    norEqualsToValidator(
      'firstName',
      ruleOptions('EditFinancialDetailsData.errors.lastName.equalsFirstname', ALL),
    ),
  ],
  birthday: [isLegalAge(ruleOptions('EditFinancialDetailsData.errors.birthday.invalidDate', ALL))],
  address: [minLength(1, ruleOptions('EditFinancialDetailsData.errors.address.isEmpty', ALL))],
  city: [minLength(1, ruleOptions('EditFinancialDetailsData.errors.city.isEmpty', ALL))],
  postalCode: [minLength(1, ruleOptions('EditFinancialDetailsData.errors.postalCode.isEmpty', ALL))],
  ssn: [
    matches(/^\d+$/, ruleOptions('EditFinancialDetailsData.errors.ssn.onlyNumbers', US_ONLY)),
    minLength(4, ruleOptions('EditFinancialDetailsData.errors.ssn.len', US_ONLY)),
    maxLength(4, ruleOptions('EditFinancialDetailsData.errors.ssn.len', US_ONLY)),
  ],
} satisfies FormRules;
