import { failureTexts } from '@/services/failureTexts';
import type en from './en';

const { unauthorised, outdated, busy, refused: somethingWrong } = failureTexts.it;
const badLink = 'Non siamo riusciti a verificare la tua email. Nel tuo account puoi chiedere un altro link.';
const stillAdmin = 'Non puoi eliminare il tuo account perché sei admin di un gruppo attivo o sospeso';
const stillMember = 'Non puoi eliminare il tuo account perché partecipi a un gruppo attivo o sospeso';
const tooManyTries = 'Troppi tentativi non riusciti. Richiedi un nuovo codice.';
const tooManyRequests = 'Hai chiesto troppi codici. Aspetta un po’ e riprova.';
const wrongCode = 'Il codice di verifica non è corretto. Riprova.';
const wrongLogin = 'Email o password errate';

export default {
  ConnectionError: {
    message: failureTexts.it.unanswered,
  },
  Error: {
    generic: somethingWrong,
    outdated,
    Generic: {
      SomethingWrong: 'Ops, qualcosa è andato storto. Riprova più tardi: %%',
      SomethingWrongNew: 'Ops, qualcosa è andato storto. Riprova più tardi: {{error}}',
    },
    SlowConnection: {
      description: 'La tua connessione è lenta. Potrebbe volerci un po’ di più.',
    },
    VerifyEmail: {
      invalid: badLink,
      error: badLink,
    },
    HTTP: {
      RATE_LIMITER_EXCEED: busy,
    },
    temp: {
      facebookTempDisable:
        'Al momento non puoi accedere con Facebook. Recupera la password e accedi con la tua email.',
      tempDisableTitle: 'Facebook non è disponibile',
      email: 'Email',
      recoverPassword: 'RECUPERA PASSWORD',
      description:
        'Inserisci l’email con cui accedi a Facebook: ti invieremo le istruzioni per recuperare la password',
    },
    Button: {
      press: 'Alcuni dati non sono validi. Controllali.',
    },
    ForgotPassword: {
      recover: 'Non siamo riusciti a inviarti l’email di recupero. Riprova.',
    },
    PostSignUp: {
      SocialEmailMissing:
        'Per completare la registrazione, aggiungi la tua email ai dati personali del social che hai scelto',
      countryNotApplicable: 'Non puoi selezionare questo Paese. Contatta il supporto di Mivelo.',
      invalidPromoCode: 'Codice promo non valido',
      disabledPromoInput: 'Al momento non è possibile usare codici promo',
    },
    Login: {
      email: 'Accesso non riuscito. Controlla email e password.',
      facebook: 'Accesso con Facebook non riuscito. Riprova.',
      google: 'Accesso con Google non riuscito. Riprova.',
    },
    Captcha: {
      failed: 'Non siamo riusciti a fare il controllo di sicurezza. Riprova.',
      blocked: 'Il controllo di sicurezza non si carica. Controlla la connessione o l’ad blocker.',
    },
    PasswordModal: {
      update: 'Non siamo riusciti a mandarti l’email per cambiare la password. Riprova.',
      MAX_ATTEMPTS_EXCEEDED: 'Hai fatto troppe richieste. Riprova domani.',
    },
    ResetPassword: {
      resend: 'Non siamo riusciti a inviarti di nuovo l’email. Riprova più tardi.',
      LINK_EXPIRED_EXCEPTION: 'Questo link è scaduto. Richiedine un altro per cambiare la password.',
      RESET_PASSWORD_NOT_PRESENT:
        'Questa richiesta non è più valida. Chiedi di nuovo di cambiare la password.',
      reset: 'Non siamo riusciti a reimpostare la password. Riprova.',
    },
    Server: {
      VerifiedData: 'Questi dati sono verificati. Per cambiarli, contatta il supporto.',
      MARKET_NOT_ALLOWED: 'Questo gruppo è per persone di un altro paese',
      'Invalid cellphone': 'Numero di telefono non valido',
      GenericError: somethingWrong,
      BlockedIpOrUser: 'Abbiamo bloccato l’accesso per motivi di sicurezza. Contatta il supporto.',
      EmailAlreadyUsed: 'Questa email è già usata da un altro account',
      InvalidEmail: 'Questa email non è valida. Controllala e riprova.',
      InvalidName: 'Questo nome non è valido. Controllalo e riprova.',
      InvalidPassword: 'Questa password non è valida. Controllala e riprova.',
      InvalidSurname: 'Questo cognome non è valido. Controllalo e riprova.',
      IsAdmin: stillAdmin,
      IsJoiner: stillMember,
      IS_ADMIN: stillAdmin,
      CREDIT_BLOCKED_AMOUNT_POSITIVE: stillAdmin,
      IS_JOINER: stillMember,
      BLOCKED_AMOUNT_POSITIVE: stillMember,
      MoneyOnWallet: 'Non puoi eliminare il tuo account perché hai ancora soldi nel Wallet',
      NameEqualToSurname: 'Il nome e il cognome non possono essere uguali',
      WrongCredentials: wrongLogin,
      WrongUsernamePassword: wrongLogin,
      "Can't change cellphone if you pass same number":
        'Questo è già il tuo numero di telefono. Inseriscine un altro.',
      'Cellphone already used by another user': 'Questo numero di telefono è già usato da un altro account',
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
      invalid_code: wrongCode,
    },
    SignUp: {
      signUp: 'Non siamo riusciti a creare il tuo account. Riprova.',
      usedEmail: 'Esiste già un account con questa email. Prova ad accedere.',
    },
    Auth: {
      expiredToken: unauthorised,
      sessionNotKept:
        'Questo telefono non è riuscito a salvare la tua sessione. La prossima volta dovrai accedere di nuovo.',
    },
  },
  NoConnection: {
    body: 'Sei offline. Controlla la connessione e riprova.',
    button: 'Riprova',
  },
  Success: {
    VerifyEmail: {
      success: 'Email verificata!',
    },
    ForgotPassword: {
      recover: 'Ti abbiamo inviato l’email di recupero. Controlla la posta in arrivo.',
    },
    ResetPassword: {
      resend: 'Ti abbiamo inviato di nuovo l’email. Controlla la posta in arrivo.',
      reset: 'Password reimpostata!',
    },
    Touchable: {
      clipboard: 'Copiato',
    },
  },
} satisfies typeof en;
