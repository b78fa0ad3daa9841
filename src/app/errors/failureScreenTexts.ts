export const failureScreenTexts = {
  en: {
    unanswered: {
      title: "Mivelo doesn't answer",
      text: 'It may be the connection, or us. Try again in a moment.',
    },
    refused: {
      title: "Your account can't be opened",
      text: 'Log out and in again, or use another account.',
    },
    retry: 'Try again',
    logOut: 'Log out',
  },
  es: {
    unanswered: {
      title: 'Mivelo no responde',
      text: 'Puede ser la conexión o un problema nuestro. Vuelve a intentarlo en un momento.',
    },
    refused: {
      title: 'Tu cuenta no se puede abrir',
      text: 'Sal de tu cuenta y vuelve a entrar, o usa otra.',
    },
    retry: 'Reintentar',
    logOut: 'Salir',
  },
  it: {
    unanswered: {
      title: 'Mivelo non risponde',
      text: 'Può dipendere dalla connessione o da noi. Riprova tra un momento.',
    },
    refused: {
      title: 'Il tuo account non si apre',
      text: 'Esci e accedi di nuovo, oppure usa un altro account.',
    },
    retry: 'Riprova',
    logOut: 'Esci',
  },
  pt: {
    unanswered: {
      title: 'A Mivelo não responde',
      text: 'Pode ser da ligação, ou nosso. Tenta de novo daqui a pouco.',
    },
    refused: {
      title: 'Não é possível abrir a tua conta',
      text: 'Sai da tua conta e entra de novo, ou usa outra.',
    },
    retry: 'Tentar de novo',
    logOut: 'Sair',
  },
};
