const texts = {
  Contacts: {
    friends_v2: 'Friends <1>({{friends}})</1>',
    requests: 'Requests ($$)',
    suggestions: 'Suggested for you',
    seeAll: 'See all',
    noIncoming: 'No pending requests',
    onlySent: 'Sent by you, and waiting for an answer.',
    noSuggestions: 'No suggestions yet',
  },
  ContactsModule: {
    contacts: '%% friends',
    contact: '%% friend',
    received: 'Received',
    sent: 'Sent',
    empty: {
      incoming: 'No pending requests',
      invited: 'None of your requests is waiting for an answer',
      suggestions: 'No suggestions yet',
      contacts: 'You have no contacts yet',
      search: 'You have no contact with that name',
    },
  },
  DeclineContactDialog: {
    title: 'Are you sure?',
    description:
      'If you are sure you want to reject the request or remove this person from the list choose CONFIRM, if not choose GO BACK',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'social/contacts': typeof texts;
  }
}
