import { type Birthday, parseBirthday } from '@/ui/fields/birthday';
import type { PersonalDetails } from '../../FinancialAccount';

/** Values of the personal details form. */
export interface TypedDetails {
  firstName: string;
  lastName: string;
  /** The last four digits of the social security number. */
  ssn: string;
  birthday: Birthday;
  address: string;
  city: string;
  postalCode: string;
}

/** Initial values of the form. */
export const detailsOf = (saved: PersonalDetails): TypedDetails => ({
  firstName: saved.firstName ?? '',
  lastName: saved.lastName ?? '',
  ssn: '',
  birthday: parseBirthday(saved.birthday),
  address: saved.address ?? '',
  city: saved.city ?? '',
  postalCode: saved.postalCode ?? '',
});
