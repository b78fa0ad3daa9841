const texts = {
  empty: {
    title: 'Close Group',
    description: 'Are you sure you want to close your sharing group?',
  },
  full: {
    title: 'Suspend Group',
    description:
      'Before continuing, please be aware that you must allow users who join your group to access the shared service up to &&\n\nAfter that, each joiner will be removed and the group will be automatically shut down\n\n&&\nIf the joiners experience issues while using the service, they are entitled to a refund',
    remember: 'Remember!',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    DeletePostDialog: typeof texts;
  }
}
