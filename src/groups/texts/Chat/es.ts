const texts = {
  inputPlaceholder: 'Escribe algo',
  lastLoginUnknown: 'no se sabe',
  errorOutside: 'Solo quienes están en este grupo pueden leer y escribir aquí',
  empty: 'Nadie ha escrito todavía. ¡Saluda!',
  send: 'Enviar',
  emoji: 'Emojis',
  findEmoji: 'Buscar un emoji',
  pin: 'Fijar este mensaje',
  unpin: 'Dejar de fijar este mensaje',
  toEnd: 'Ir al último mensaje',
  onItsWay: 'Enviando...',
  notSent: 'No se ha enviado',
  sendAgain: 'Reenviar',
  takeBack: 'Recuperar el texto',
};

export default texts;
