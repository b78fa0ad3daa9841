import { type Birthday, readBirthday } from '@/ui/fields/birthday';
import type { PersonalDetails } from '../../FinancialAccount';

/** What stands in the form of the personal details. */
export interface TypedDetails {
  firstName: string;
  lastName: string;
  /** The last digits of the social security number. */
  ssn: string;
  birthday: Birthday;
  address: string;
  city: string;
  postalCode: string;
}

/** The form as it opens. */
export const detailsOf = (known: PersonalDetails): TypedDetails => ({
  firstName: known.firstName ?? '',
  lastName: known.lastName ?? '',
  ssn: '',
  birthday: readBirthday(known.birthday),
  address: known.address ?? '',
  city: known.city ?? '',
  postalCode: known.postalCode ?? '',
});
