const texts = {
  title: 'Change the group name',
  description: 'All family groups can now customise the title to show the joiners the service being shared.',
  placeholder: 'Post Title',
  save: 'Save',
  skip: 'skip',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostEditTitle: typeof texts;
  }
}
