import { regexTable } from '@/lib/regexTable';

/** `Message` is what stands under the field: a text, or what the main app makes one from. */
export interface RuleOptions<Message = string> {
  /** Asked for when the rule fails, so that it comes in the language of that moment. */
  message: Message | (() => Message);
  /** The validations in which the rule counts. Without any it counts in those that name no group. */
  groups?: readonly string[];
  /** The rule counts in every validation. */
  always?: boolean;
}

type Check = (value: unknown, record: Readonly<Record<string, unknown>>) => boolean;

export interface Rule<Message = string> extends RuleOptions<Message> {
  name: string;
  /** `record` holds the other fields too. */
  passes: Check;
}

export const ruleOf =
  (name: string, passes: Check) =>
  <Message = string>(options: RuleOptions<Message>): Rule<Message> => ({ ...options, name, passes });

const isText = (value: unknown): value is string => typeof value === 'string';

/** An emoji is one sign, though it takes the room of two. */
const lengthOf = (text: string): number => [...text].length;

const textRule = (name: string, passes: (text: string) => boolean) =>
  ruleOf(name, (value) => isText(value) && passes(value));

export const minLength = <Message = string>(least: number, options: RuleOptions<Message>) =>
  textRule('minLength', (text) => lengthOf(text) >= least)(options);

export const maxLength = <Message = string>(most: number, options: RuleOptions<Message>) =>
  textRule('maxLength', (text) => lengthOf(text) <= most)(options);

export const matches = <Message = string>(pattern: RegExp, options: RuleOptions<Message>) =>
  textRule('matches', (text) => pattern.test(text))(options);

export const isEmail = textRule('isEmail', (text) => regexTable.email.test(text));

export const isTrue = ruleOf('isTrue', (value) => value === true);

/**
 * Latin-1 letters and spaces, and after the first one full stops. An apostrophe, a hyphen and any other white space stand
 * before a letter or a space. No character fits two alternatives, so the time grows with the length only.
 */
const NAME = /^[A-Za-zÀ-ÖØ-öø-ÿ ](?:[A-Za-zÀ-ÖØ-öø-ÿ .]|(?:['’-]|[^\S ])(?=[A-Za-zÀ-ÖØ-öø-ÿ ]))*$/;

export const OnlyLettersValidator = textRule('onlyLetters', (text) => NAME.test(text));

const plain = (value: unknown): string => (isText(value) ? value.trim().toLowerCase() : '');

/** The value differs from that of another field, whatever the case and the spaces around. */
export const norEqualsToValidator = (other: string, options: RuleOptions): Rule =>
  ruleOf('norEqualsTo', (value, record) => plain(value) !== plain(record[other]))(options);

export const AtLeastOneNumberValidator = textRule('atLeastOneNumber', (text) => /\d/.test(text));
export const AtLeastOneLowerLetterValidator = textRule('atLeastOneLowerLetter', (text) => /[a-z]/.test(text));
export const AtLeastOneUpperLetterValidator = textRule('atLeastOneUpperLetter', (text) => /[A-Z]/.test(text));
