import type en from './en';

export default {
  Chat: {
    inputPlaceholder: 'Escribe algo',
    lastLoginUnknown: 'no se sabe',
    errorOutside: 'Solo quienes están en este grupo pueden leer y escribir aquí',
    send: 'Enviar',
    emoji: 'Emojis',
    findEmoji: 'Buscar un emoji',
    pin: 'Fijar este mensaje',
    unpin: 'Dejar de fijar este mensaje',
    toEnd: 'Ir al último mensaje',
    onItsWay: 'Enviando...',
    unconfirmed: 'Sin confirmar',
    notSent: 'No se ha enviado',
    sendAgain: 'Reenviar',
    takeBack: 'Recuperar el texto',
  },
  ChatLastLoginTooltip: {
    online: 'en línea',
    content: 'última conexión: $$',
  },
  ChatMessage: {
    deletedUser: 'Cuenta eliminada',
  },
  ChatModule: {
    isWriting: '$$ está escribiendo...',
  },
  ChatPrivate: {
    close: {
      title: 'Parece que se ha perdido la conexión con el chat',
      button: 'Volver a conectar',
    },
  },
  ChatSeenBy: {
    title: 'Visto por $$',
  },
  PinnedMessage: {
    title: 'Mensaje fijado',
    more: 'Ver más',
    less: 'Ocultar',
  },
} satisfies typeof en;
