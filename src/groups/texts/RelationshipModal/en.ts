const texts = {
  title: 'Relationship',
  description: 'Select the relationship you have with the user',
  button: 'Send',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RelationshipModal: typeof texts;
  }
}
