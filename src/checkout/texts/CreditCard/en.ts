const texts = {
  buttonAdd: 'Save the card',
  buttonUpdate: 'Replace the card',
  buttonDelete: 'Remove',
  buttonCancelUpdate: 'Keep the old card',
  description: 'Type in the new card. The old one stays until the new one is saved.',
  tooltip: {
    empty: "You haven't saved a card",
    notDetachable: 'You pay for a group with this card: you can replace it, but not remove it',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    CreditCard: typeof texts;
  }
}
