const texts = {
  title: 'Group settings',
  cover: 'Change the cover',
  availabilityTitle: 'Maximum number of participants',
  availabilityPlaceholder: 'Choose a number',
  visibilityTitle: 'Group visibility',
  visibilityPublicTitle: 'Public',
  visibilityPrivateTitle: 'Private',
  buttonConfirm: 'Confirm',
  buttonDelete: 'Close Group',
  migrate: 'Migrate',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    EditPostModal: typeof texts;
  }
}
