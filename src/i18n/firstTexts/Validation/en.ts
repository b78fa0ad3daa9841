const texts = {
  between: 'The date must be between the && and the &&',
  bool: 'It must be marked',
  eq: 'It must be the same as the previous field',
  incl: 'It must be part of the suggestions you have been given',
  max: 'It must be shorter than $$ characters',
  maxNumber: 'Must be a value less than or equal to &&',
  min: 'It must be longer than $$ characters',
  minNumber: 'Must be a value greater than or equal to &&',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Validation: typeof texts;
  }
}
