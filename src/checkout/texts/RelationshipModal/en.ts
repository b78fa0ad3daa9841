const texts = {
  tos: 'I have read the sharing rules of this service and will keep to them',
  tosCustom: 'The provider of $$ allows sharing it, and I will keep to its terms',
  rules: 'Read the sharing rules',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    RelationshipModal: typeof texts;
  }
}
