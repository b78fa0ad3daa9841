/**
 * Messages for each kind of failure. They are part of the code, so that they work even if the translations
 * can't be loaded.
 */
export const failureTexts = {
  en: {
    unauthorised: 'Your session has expired. Please log in again.',
    outdated: 'A new version is out. Reload the page to get it.',
    busy: 'Limit for the request exceeded, please try later.',
    refused: 'Oops something went wrong, please try later',
    unanswered: 'Oops, it looks like there was a connection error!',
  },
  es: {
    unauthorised: 'Tu sesión ha caducado. Inicia sesión de nuevo.',
    outdated: 'Hay una versión nueva. Vuelve a cargar la página para tenerla.',
    busy: 'Demasiados intentos seguidos. Inténtalo más tarde.',
    refused: 'Ups, algo ha salido mal. Inténtalo más tarde.',
    unanswered: 'Ups, parece que hay un problema de conexión',
  },
  it: {
    unauthorised: 'La tua sessione è scaduta. Accedi di nuovo.',
    outdated: 'È uscita una nuova versione. Ricarica la pagina per averla.',
    busy: 'Troppi tentativi di seguito. Riprova più tardi.',
    refused: 'Ops, qualcosa è andato storto. Riprova più tardi.',
    unanswered: 'Ops, sembra esserci un problema di connessione',
  },
  pt: {
    unauthorised: 'A tua sessão expirou. Inicia sessão de novo.',
    outdated: 'Há uma versão nova. Recarrega a página para a teres.',
    busy: 'Demasiadas tentativas seguidas. Tenta mais tarde.',
    refused: 'Ups, algo correu mal. Tenta mais tarde.',
    unanswered: 'Ups, parece que há um problema de ligação',
  },
};
