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
import { ruleOptions } from '@/ui/fields/rule';

type Groups = readonly string[];

export const nameRules = (groups: Groups): Rule[] => [
  minLength(2, ruleOptions('LoginOrSignup.Errors.Name.name_min_len', groups)),
  OnlyLettersValidator(ruleOptions('LoginOrSignup.Errors.Name.is', groups)),
  norEqualsToValidator('surname', ruleOptions('LoginOrSignup.Errors.Name.equalsSurname', groups)),
];

export const surnameRules = (groups: Groups): Rule[] => [
  minLength(2, ruleOptions('LoginOrSignup.Errors.Surname.surname_min_len', groups)),
  OnlyLettersValidator(ruleOptions('LoginOrSignup.Errors.Surname.is', groups)),
  norEqualsToValidator('name', ruleOptions('LoginOrSignup.Errors.Surname.equalsName', groups)),
];

export const emailRules = (groups: Groups): Rule[] => [
  isEmail(ruleOptions('LoginOrSignup.Errors.Email.regexp', groups)),
];

/** Rules for new passwords, the same as on the server. */
export const passwordRules = (groups?: Groups): Rule[] => [
  AtLeastOneUpperLetterValidator(ruleOptions('LoginOrSignup.Errors.Password.upper', groups)),
  AtLeastOneLowerLetterValidator(ruleOptions('LoginOrSignup.Errors.Password.lower', groups)),
  AtLeastOneNumberValidator(ruleOptions('LoginOrSignup.Errors.Password.number', groups)),
  maxLength(40, ruleOptions('LoginOrSignup.Errors.Password.max_len', groups)),
  minLength(8, ruleOptions('LoginOrSignup.Errors.Password.min_len', groups)),
];

export const countryRules = (groups: Groups): Rule[] => [
  minLength(2, ruleOptions('LoginOrSignup.Errors.Country.isEmpty', groups)),
];
export const stateRules = (groups: Groups): Rule[] => [
  minLength(2, ruleOptions('LoginOrSignup.Errors.State.isEmpty', groups)),
];
export const cityRules = (groups: Groups): Rule[] => [
  minLength(2, ruleOptions('LoginOrSignup.Errors.City.isEmpty', groups)),
];
