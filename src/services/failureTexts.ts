/**
 * Messages for each kind of failure. They are part of the code, so that they work even if the translations
 * can't be loaded. The last three are for an unknown outcome: of sending a code, of sending an e-mail, and of
 * any other change.
 */
export const failureTexts = {
  en: {
    unauthorised: 'Your session has expired. Please log in again.',
    outdated: 'A new version is out. Reload the page to get it.',
    busy: 'Limit for the request exceeded, please try later.',
    refused: 'Oops something went wrong, please try later',
    unanswered: 'Oops, it looks like there was a connection error!',
    openCode: 'The connection broke. Your code may be on its way: if none comes, ask for another.',
    openMail: 'The connection broke. Your email may be on its way: if none comes, ask for another.',
    openChange: "We don't know yet whether it worked. Have a look before you try again.",
  },
  es: {
    unauthorised: 'Tu sesión ha caducado. Inicia sesión de nuevo.',
    outdated: 'Hay una versión nueva. Vuelve a cargar la página para tenerla.',
    busy: 'Demasiados intentos seguidos. Inténtalo más tarde.',
    refused: 'Ups, algo ha salido mal. Inténtalo más tarde.',
    unanswered: 'Ups, parece que hay un problema de conexión',
    openCode: 'Se ha cortado la conexión. Tu código puede estar en camino: si no llega, pide otro.',
    openMail: 'Se ha cortado la conexión. Tu correo puede estar en camino: si no llega, pide otro.',
    openChange: 'Aún no sabemos si ha funcionado. Compruébalo antes de volver a intentarlo.',
  },
  it: {
    unauthorised: 'La tua sessione è scaduta. Accedi di nuovo.',
    outdated: 'È uscita una nuova versione. Ricarica la pagina per averla.',
    busy: 'Troppi tentativi di seguito. Riprova più tardi.',
    refused: 'Ops, qualcosa è andato storto. Riprova più tardi.',
    unanswered: 'Ops, sembra esserci un problema di connessione',
    openCode:
      'La connessione si è interrotta. Il codice potrebbe arrivare: se non arriva, chiedine un altro.',
    openMail: 'La connessione si è interrotta. L’email potrebbe arrivare: se non arriva, chiedine un’altra.',
    openChange: 'Non sappiamo ancora se ha funzionato. Controlla prima di riprovare.',
  },
  pt: {
    unauthorised: 'A tua sessão expirou. Inicia sessão de novo.',
    outdated: 'Há uma versão nova. Recarrega a página para a teres.',
    busy: 'Demasiadas tentativas seguidas. Tenta mais tarde.',
    refused: 'Ups, algo correu mal. Tenta mais tarde.',
    unanswered: 'Ups, parece que há um problema de ligação',
    openCode: 'A ligação falhou. O código pode estar a caminho: se não chegar, pede outro.',
    openMail: 'A ligação falhou. O email pode estar a caminho: se não chegar, pede outro.',
    openChange: 'Ainda não sabemos se resultou. Verifica antes de tentares de novo.',
  },
};
