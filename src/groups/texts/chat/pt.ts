import type en from './en';

export default {
  Chat: {
    inputPlaceholder: 'Escreve alguma coisa',
    lastLoginUnknown: 'desconhecida',
    errorOutside: 'Só quem está neste grupo pode ler e escrever aqui',
    send: 'Enviar',
    emoji: 'Emojis',
    findEmoji: 'Procurar um emoji',
    pin: 'Afixar esta mensagem',
    unpin: 'Deixar de afixar esta mensagem',
    toEnd: 'Ir para a última mensagem',
    onItsWay: 'A enviar...',
    unconfirmed: 'Por confirmar',
    notSent: 'Não foi enviada',
    sendAgain: 'Enviar de novo',
    takeBack: 'Recuperar o texto',
  },
  ChatLastLoginTooltip: {
    online: 'online',
    content: 'última ligação: $$',
  },
  ChatMessage: {
    deletedUser: 'Conta eliminada',
  },
  ChatModule: {
    isWriting: '$$ está a escrever...',
  },
  ChatPrivate: {
    close: {
      title: 'Parece que a ligação ao chat se perdeu',
      button: 'Voltar a ligar',
    },
  },
  ChatSeenBy: {
    title: 'Visto por $$',
  },
  PinnedMessage: {
    title: 'Mensagem afixada',
    more: 'Mostrar mais',
    less: 'Ocultar',
  },
} satisfies typeof en;
