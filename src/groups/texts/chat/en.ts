const texts = {
  Chat: {
    inputPlaceholder: 'Type something',
    lastLoginUnknown: 'unknown',
    errorOutside: 'Only the people of this group can read and write here',
    send: 'Send',
    emoji: 'Emojis',
    findEmoji: 'Find an emoji',
    pin: 'Pin this message',
    unpin: 'Unpin this message',
    toEnd: 'Go to the latest message',
    onItsWay: 'On its way',
    unconfirmed: 'Not confirmed',
    notSent: 'Not sent',
    sendAgain: 'Send again',
    takeBack: 'Take it back',
  },
  ChatLastLoginTooltip: {
    online: 'online',
    content: 'last access: $$',
  },
  ChatMessage: {
    deletedUser: 'Deleted User',
  },
  ChatModule: {
    isWriting: '$$ is writing...',
  },
  ChatPrivate: {
    close: {
      title: 'It looks like your session has timed out',
      button: 'Reconnect',
    },
  },
  ChatSeenBy: {
    title: 'Seen by $$',
  },
  PinnedMessage: {
    title: 'Pinned message',
    more: 'Show more',
    less: 'Hide',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/chat': typeof texts;
  }
}
