import { failureTexts } from '@/services/failureTexts';
import type en from './en';

const stillAdmin = 'Non puoi eliminare il tuo account perché sei admin di un gruppo attivo o sospeso';
const stillMember = 'Non puoi eliminare il tuo account perché partecipi a un gruppo attivo o sospeso';
const accountLimited =
  'Al momento non puoi farlo: abbiamo limitato il tuo account per garantire un uso corretto della piattaforma. Per chiarimenti, contatta il supporto.';
const { refused: somethingWrong } = failureTexts.it;
const tooManyTries = 'Troppi tentativi non riusciti. Richiedi un nuovo codice.';
const tooManyRequests = 'Troppi tentativi non riusciti. Contatta il supporto per avere un nuovo codice.';
const wrongCode = 'Il codice di verifica non è corretto. Riprova.';
const codeNotChecked = 'Non siamo riusciti a controllare il codice. Riprova.';
const notWithdrawable = 'Al momento non puoi prelevare il tuo credito';
const paidOutByItself = `${notWithdrawable}. Ti invieremo i soldi in automatico appena saranno tutti prelevabili.`;
const notLeft = 'Non siamo riusciti a completare la tua uscita dal gruppo. Riprova.';
const groupFull = 'Questo gruppo è al completo. Cercane un altro con posti liberi.';

export default {
  Error: {
    Generic: {
      SomethingWrongNew: 'Ops, qualcosa è andato storto. Riprova più tardi: {{error}}',
    },
    Server: {
      VerifiedData: 'Questi dati sono verificati. Per cambiarli, contatta il supporto.',
      MARKET_NOT_ALLOWED: 'Questo gruppo è per persone di un altro Paese',
      'Invalid cellphone': 'Numero di telefono non valido',
      IsAdmin: stillAdmin,
      IsJoiner: stillMember,
      IS_ADMIN: stillAdmin,
      CREDIT_BLOCKED_AMOUNT_POSITIVE: stillAdmin,
      IS_JOINER: stillMember,
      BLOCKED_AMOUNT_POSITIVE: stillMember,
      MoneyOnWallet: 'Non puoi eliminare il tuo account perché hai ancora soldi nel Wallet',
      "Can't change cellphone if you pass same number":
        'Questo è già il tuo numero di telefono. Inseriscine un altro.',
      'Cellphone already used by another user': 'Questo numero di telefono è già usato da un altro account',
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
      invalid_code: wrongCode,
      no_code_found: 'Questo codice non è più valido. Chiedine un altro.',
    },
    CreditCard: {
      remove: 'Non siamo riusciti a eliminare la tua carta. Riprova.',
    },
    Touchable: {
      clipboard: 'Il dispositivo non permette di copiare. Seleziona il testo e copialo tu.',
      hidden: 'Il dispositivo non permette di copiare. Consentilo nelle impostazioni e riprova.',
    },
    BANK_ACCOUNT_ALREADY_SAVED:
      'Questo conto bancario (IBAN) è già collegato a un altro utente. Usane uno diverso.',
    CELLPHONE_NOT_SET: 'Prima di inserire l’IBAN, salva e verifica il tuo numero di telefono nel Profilo',
    FeatureNotSupported: 'Questa funzione non è disponibile nel tuo Paese',
    MOVEMENT_NOT_FOUND:
      'Non troviamo questa operazione, quindi sembra che i soldi non si siano mossi. Guarda lo storico dei pagamenti prima di riprovare.',
    MustPayout: accountLimited,
    MigrateNetflix: {
      ONLY_ONE_SLOT:
        'Questo piano ha un solo posto libero, ma hai scelto {{members}} partecipanti. Cambia piano o togli qualcuno.',
      TOO_MANY_JOINERS_SELECTED:
        'Ci sono più partecipanti che posti. Posti liberi: {{totalSlots}}, partecipanti: {{members}}. Cambia piano o togli qualcuno.',
      ALREADY_PROCESSING: 'Stai già cambiando il piano di questo gruppo',
      POST_NOT_FOUND: 'Questo gruppo non esiste',
      SHARING_POST_NOT_ACTIVE: 'Questo gruppo non è attivo. Riattivalo per cambiare piano.',
      ALREADY_PROCESSED: 'Questo gruppo ha già cambiato piano',
      SERVICE_NOT_ALLOWED: 'Questo gruppo non può cambiare piano',
      ALREADY_ADMIN_OF_SERVICE: 'Hai già un gruppo con lo stesso servizio',
    },
    RiskManagementErrors: {
      Create: accountLimited,
      editPost: accountLimited,
      acceptRequest: accountLimited,
      writeChat: accountLimited,
    },
    AppReview: {
      rate: 'Non siamo riusciti a salvare la tua valutazione. Riprova.',
    },
    creationForm: {
      missingPlan: 'Prima scegli un piano',
    },
    ClosedCountryNotice: {
      error: 'Non siamo riusciti a inviare la tua richiesta. Riprova.',
      success: 'Richiesta inviata',
    },
    Post: {
      CantReceiveRequests: 'Per ora questo gruppo non accetta altre richieste. Cercane uno simile.',
      suspended: 'Questo gruppo è sospeso. Cercane un altro in cui entrare.',
    },
    SocialMerge: {
      genericError: somethingWrong,
      alreadyConnected: 'Questo account è già collegato a Mivelo. Provane un altro.',
      wrongEmail: somethingWrong,
    },
    ContactNetwork: {
      Header: {
        serviceSelection: 'Per creare un gruppo, scegli un servizio',
      },
    },
    ContactsModule: {
      refuseInGroup: 'Non puoi rimuovere questa persona: è in un gruppo con te',
      accept: 'Non siamo riusciti ad accettare l’invito. Riprova.',
      refuse: 'Non siamo riusciti a rimuovere il contatto o l’invito. Riprova.',
      send: 'Non siamo riusciti a inviare la richiesta. Riprova.',
    },
    CreateStore: {
      publish: {
        visibilityNotUpdatable: 'Questo tipo di servizio non può essere pubblico',
        alreadyJoinedService: 'Partecipi già a un gruppo per questo servizio',
        duplicateShare: 'Hai già un gruppo per questo servizio',
        serviceNotAllowed: 'In questo momento questo servizio non si può condividere',
        generic: 'Non siamo riusciti a creare il tuo gruppo. Riprova.',
      },
    },
    CryptoStore: {
      decryptSymmetricKey: 'Non siamo riusciti ad aprire le credenziali salvate. Riprova.',
      setVault: 'Non siamo riusciti a salvare le credenziali. Riprova.',
    },
    DeleteAccountModal: {
      delete: 'Non siamo riusciti a eliminare il tuo account. Riprova.',
    },
    PostEditTitle: {
      title: 'Non siamo riusciti a cambiare il nome del gruppo. Riprova.',
    },
    EditPostModal: {
      accepted: 'Le persone che hai accettato mantengono il posto. Scegli un numero più alto.',
      delete: 'Non siamo riusciti a sospendere il gruppo. Riprova.',
      edit: 'Non siamo riusciti a modificare le impostazioni. Riprova.',
    },
    F4EPostBanner: {
      redeem: 'Non siamo riusciti a riscattare il tuo credito promozionale. Riprova.',
    },
    FacebookModal: {
      connect: 'Non siamo riusciti a collegare il tuo account Facebook. Riprova.',
    },
    Faqs: {
      sendQuestion: 'Non siamo riusciti a inviare il tuo messaggio al supporto. Riprova.',
      sendQuestion1: 'La chat di supporto al momento non è disponibile',
    },
    GoogleModal: {
      connect: 'Non siamo riusciti a collegare il tuo account Google. Riprova.',
    },
    ImageUpload: {
      size: 'L’immagine che hai scelto supera $$',
      notImage: 'La foto deve essere in formato JPEG o PNG',
      unreadable: 'questa immagine non si può leggere',
      denied:
        'Mivelo non può usare la fotocamera o le foto. Dai il permesso nelle impostazioni del telefono.',
    },
    SocialMergeErrors: {
      IMPORT_LIMITER_EXCEPTION_GOOGLE:
        'Hai già aggiornato i tuoi contatti con Google da poco. Aspetta qualche ora e riprova.',
      IMPORT_LIMITER_EXCEPTION_FACEBOOK:
        'Hai già aggiornato i tuoi contatti con Facebook da poco. Aspetta qualche ora e riprova.',
      GOOGLE_ID_ALREADY_CONNECTED: 'Questo account Google è già collegato a un altro account Mivelo',
      FACEBOOK_ID_ALREADY_CONNECTED: 'Questo account Facebook è già collegato a un altro account Mivelo',
      NO_SOCIAL_CONTACTS: 'Nessuno dei tuoi contatti è ancora su Mivelo. Invitali a registrarsi!',
    },
    ModalAvatar: {
      change: 'Non siamo riusciti a cambiare l’immagine. Riprova.',
      delete: 'Non siamo riusciti a rimuovere la tua foto del profilo. Riprova.',
    },
    PostButton: {
      noPrice: 'Al momento non riusciamo a vedere quanto costa questo gruppo. Riprova più tardi.',
      payFull: groupFull,
      unknown: 'Al momento non riusciamo ad aprire questo gruppo. Ricarica la pagina e riprova.',
      unsubscribable: 'Per ora non è possibile entrare nei gruppi di questo servizio',
    },
    PostMembers: {
      kickJoiner: 'Non siamo riusciti a rimuovere il partecipante. Riprova.',
      rememberPayment: 'Non siamo riusciti a inviare il promemoria di pagamento. Riprova.',
    },
    PostMoreModal: {
      cancel: 'Non puoi ritirare una richiesta già accettata',
      quit: notLeft,
    },
    PostPayment: {
      join: 'Non siamo riusciti a inviare la tua richiesta al gruppo. Riprova.',
      pay: 'C’è stato un problema con il pagamento. Riprova.',
      setCard: 'Non siamo riusciti a salvare la tua carta. Controlla i dati e riprova.',
      provider: 'Non riusciamo a contattare il fornitore dei pagamenti. Controlla la connessione e riprova.',
      unchecked: 'Non siamo riusciti a controllare prezzo e carta, e non hai pagato nulla. Riprova.',
      unanswered: 'Non sappiamo ancora se il pagamento è arrivato. Premi di nuovo: non pagherai due volte.',
      refused: '&&\nNon hai pagato nulla.',
      noConsent: 'La tua banca non ha ricevuto la conferma. Riprova o usa un’altra carta.',
      PAYMENT_NOT_ALLOWED: 'Non hai più nessuna quota da pagare in questo gruppo',
      SHARING_POST_NOT_ACTIVE: 'Questo gruppo non è più attivo',
      SHARING_POST_FULL: groupFull,
      CARD_NOT_FOUND: 'Non hai più una carta salvata. Aggiungine una e paga di nuovo.',
      USER_NOT_AUTHORIZED: accountLimited,
    },
    PostStore: {
      cancelSuspension: 'Non siamo riusciti a riattivare il gruppo. Riprova.',
    },
    ProfileModal: {
      update: 'Non siamo riusciti ad aggiornare il tuo profilo. Riprova.',
      NameEqualToSurname: 'Il nome e il cognome non possono essere uguali',
      InvalidName: 'Controlla il nome: da 2 a 30 lettere, senza caratteri speciali',
      InvalidSurname: 'Controlla il cognome: da 2 a 30 lettere, senza caratteri speciali',
      EmailAlreadyUsed: 'Questo indirizzo email appartiene già a un altro account',
      InvalidEmail: 'Questo indirizzo email non è valido',
    },
    Receipt: {
      open: 'Non siamo riusciti ad aprire la ricevuta. Riprova.',
    },
    Refund: {
      sendUltimatum: 'Errore, riprova più tardi.',
    },
    RefundModal: {
      ask: 'Non siamo riusciti a inviare la tua richiesta di rimborso. Riprova.',
    },
    RefundStore: {
      cancelRefund: 'Non siamo riusciti ad annullare la tua richiesta di rimborso. Riprova.',
    },
    RelationshipModal: {
      set: 'Questa relazione non corrisponde a quella dei gruppi che condividi già con questa persona',
    },
    Request: {
      accept: 'Non è possibile accettare: il gruppo potrebbe essere già al completo',
      SHARING_POST_NOT_ACTIVE: 'Questo gruppo non è più attivo',
      USER_NOT_AUTHORIZED: accountLimited,
      decline: 'Non siamo riusciti a rifiutare la richiesta. Riprova.',
      invalid: 'Questa richiesta non è più valida',
    },
    ServiceForm: {
      missingCover: 'Aggiungi un’immagine di copertina per creare il tuo gruppo',
      uploadCover: 'Non siamo riusciti a caricare l’immagine di copertina. Riprova.',
    },
    SharePostModal: {
      invite: 'Non siamo riusciti a inviare l’invito. Riprova.',
    },
    Vaultlet: {
      Store: {
        notInChat: 'Abbiamo mandato la tua email all’admin. Controlla nella chat se è arrivata anche lì.',
        sendJoinerEmailToAdmin: 'Non siamo riusciti a salvare l’email. Riprova.',
        setRating: 'Non siamo riusciti a verificare le credenziali. Riprova.',
      },
    },
    VerifyEmailModal: {
      resend: 'Non siamo riusciti a inviarti l’email di verifica. Riprova.',
    },
    VerifyPhoneModal: {
      emailNotVerified: 'La tua email non è verificata',
      verify: 'Non siamo riusciti a inviarti il codice. Controlla il numero e riprova.',
      invalidCellphone: 'Numero di telefono non valido',
      verifyCode: codeNotChecked,
      alreadyVerified: 'Questo numero di telefono è già registrato',
      invalid_code: wrongCode,
      tooManyTries: tooManyTries,
      tooManyRequest: tooManyRequests,
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
    },
    VerifyIBANModal: {
      verifyCode: codeNotChecked,
      newCode: 'Non siamo riusciti a inviarti un nuovo codice. Riprova.',
      invalid_code: wrongCode,
      too_many_tries: tooManyTries,
      too_many_request: 'Troppi tentativi non riusciti. Contatta il supporto per avere un nuovo codice.',
      alreadyVerified: 'Questo IBAN è già verificato',
    },
    WithdrawForm: {
      insufficentFunds: 'Non hai abbastanza credito per fare un prelievo',
      disabled: {
        A: paidOutByItself,
        B: `${notWithdrawable}. Potrai chiedere il trasferimento quando sarà tutto prelevabile.`,
        unknown: notWithdrawable,
        J: 'Hai già richiesto il trasferimento dei soldi del tuo Wallet. Il nostro team se ne occuperà entro qualche giorno.',
      },
    },
    VerifyFeedbackModal: {
      verify: 'Non siamo riusciti a inviare il tuo feedback. Riprova.',
    },
  },
} satisfies typeof en;
