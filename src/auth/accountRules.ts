import {
  AtLeastOneLowerLetterValidator,
  AtLeastOneNumberValidator,
  AtLeastOneUpperLetterValidator,
  isEmail,
  maxLength,
  minLength,
  norEqualsToValidator,
  OnlyLettersValidator,
  type Rule,
} from '@/kit/fields/rules';
import { rule } from '@/ui/fields/rule';

type Groups = readonly string[];

export const nameRules = (groups: Groups): Rule[] => [
  minLength(2, rule('LoginOrSignup.Errors.Name.name_min_len', groups)),
  OnlyLettersValidator(rule('LoginOrSignup.Errors.Name.is', groups)),
  norEqualsToValidator('surname', rule('LoginOrSignup.Errors.Name.equalsSurname', groups)),
];

export const surnameRules = (groups: Groups): Rule[] => [
  minLength(2, rule('LoginOrSignup.Errors.Surname.surname_min_len', groups)),
  OnlyLettersValidator(rule('LoginOrSignup.Errors.Surname.is', groups)),
  norEqualsToValidator('name', rule('LoginOrSignup.Errors.Surname.equalsName', groups)),
];

export const emailRules = (groups: Groups): Rule[] => [
  isEmail(rule('LoginOrSignup.Errors.Email.regexp', groups)),
];

/** Rules for new passwords, the same as on the server. */
export const passwordRules = (groups?: Groups): Rule[] => [
  AtLeastOneUpperLetterValidator(rule('LoginOrSignup.Errors.Password.upper', groups)),
  AtLeastOneLowerLetterValidator(rule('LoginOrSignup.Errors.Password.lower', groups)),
  AtLeastOneNumberValidator(rule('LoginOrSignup.Errors.Password.number', groups)),
  maxLength(40, rule('LoginOrSignup.Errors.Password.max_len', groups)),
  minLength(8, rule('LoginOrSignup.Errors.Password.min_len', groups)),
];

export const countryRules = (groups: Groups): Rule[] => [
  minLength(2, rule('LoginOrSignup.Errors.Country.isEmpty', groups)),
];
export const stateRules = (groups: Groups): Rule[] => [
  minLength(2, rule('LoginOrSignup.Errors.State.isEmpty', groups)),
];
export const cityRules = (groups: Groups): Rule[] => [
  minLength(2, rule('LoginOrSignup.Errors.City.isEmpty', groups)),
];
