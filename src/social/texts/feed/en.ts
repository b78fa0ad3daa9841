const texts = {
  Notifications: {
    empty: 'No notifications found',
    readAll: 'Remove all notifications',
  },
  PushTutorial: {
    title: "Don't miss important messages!",
    description: 'Press the "Allow" button at the top left to receive messages in real time',
    onPhone: 'Press "Allow" to receive messages in real time',
    asks: 'wants to',
    question: 'Show notifications',
    allow: 'Allow',
    block: 'Block',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'social/feed': typeof texts;
  }
}
