import type en from './en';

export default {
  Chat: {
    inputPlaceholder: 'Scrivi qualcosa',
    lastLoginUnknown: 'sconosciuto',
    errorOutside: 'Solo chi è in questo gruppo può leggere e scrivere qui',
    send: 'Invia',
    emoji: 'Emoji',
    findEmoji: 'Cerca un’emoji',
    pin: 'Fissa questo messaggio',
    unpin: 'Non fissare più questo messaggio',
    toEnd: 'Vai all’ultimo messaggio',
    onItsWay: 'Invio in corso...',
    unconfirmed: 'Da confermare',
    notSent: 'Non inviato',
    sendAgain: 'Invia di nuovo',
    takeBack: 'Riprendi il testo',
  },
  ChatLastLoginTooltip: {
    online: 'online',
    content: 'ultimo accesso: $$',
  },
  ChatMessage: {
    deletedUser: 'Account eliminato',
  },
  ChatModule: {
    isWriting: '$$ sta scrivendo...',
  },
  ChatPrivate: {
    close: {
      title: 'La connessione con la chat si è interrotta',
      button: 'Riconnetti',
    },
  },
  ChatSeenBy: {
    title: 'Visto da $$',
  },
  PinnedMessage: {
    title: 'Messaggio fissato',
    more: 'Mostra altro',
    less: 'Nascondi',
  },
} satisfies typeof en;
