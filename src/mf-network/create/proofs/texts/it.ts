import type en from './en';

export default {
  title: 'Prova dell’abbonamento',
  description:
    'Dimostra in uno di questi modi che hai acquistato il servizio. La tua <i>affidabilità</i> salirà e il gruppo si riempirà prima.',
  RECEIPT: 'Ricevuta di pagamento',
  VAULTLET: 'Vaultlet',
  TRANSACTION: 'Movimento bancario',
  next: 'Avanti',
  back: 'Indietro',
  UploadDocument: {
    title: 'Ricevuta di pagamento',
    description: 'Carica una ricevuta o una fattura. Le trovi nella tua area personale di {{planName}}.',
    placeholder: 'Carica la tua ricevuta*',
    rules: '*In formato JPG, JPEG, PNG o PDF e di meno di 5 MB',
    button: 'Carica',
    chosen: 'La tua ricevuta',
  },
  CredentialsConfirm: {
    title: 'Controlla le credenziali!',
    body: 'Assicurati che siano corrette. I partecipanti dicono se funzionano e, se non funzionano o il servizio non è disponibile, possono chiedere un rimborso.',
    button: 'Conferma',
  },
  BankTransactionFlow: {
    description:
      'Collega il conto con cui paghi questo abbonamento. Cerchiamo solo il movimento del servizio che condividi, per verificare che tu l’abbia acquistato. <strong>Non conserviamo nessun altro dato.</strong> Per saperne di più, scrivici o visita il sito del nostro partner certificato <a/>',
    accepted: 'Banche accettate',
    link: 'Collega',
    search: 'Cerca',
    none: 'Nessuna banca trovata',
    noBanks: 'Non lavoriamo ancora con le banche del tuo Paese. Scegli un’altra prova.',
    opening: 'Ti portiamo alla tua banca…',
    atBank: 'Continua sul sito della tua banca',
    open: 'Apri la tua banca',
    importing: 'Stiamo cercando i tuoi movimenti. Può volerci un minuto.',
    close: 'Chiudi',
  },
  BankTransactions: {
    description: 'Scegli il movimento che dimostra che hai acquistato il servizio che condividi.',
    from: 'in data {{date}}',
    button: 'Fatto',
    none: 'Nessun movimento trovato',
  },
  Error: {
    save: 'Non siamo riusciti a salvare la tua prova. Riprova.',
    file: 'Non siamo riusciti a leggere questo file. Provane un altro.',
    NOT_SUPPORTED: 'Il file deve essere JPEG, PNG o PDF',
    EXCEED_MAX_SIZE: 'Il file supera i 5 MB',
    PROOF_ALREADY_SAVED: 'Hai già dato questa prova per il tuo gruppo',
    MISSING_DATA: 'Manca qualche dato. Ripeti i passaggi o contatta il supporto.',
    UNKNOWN_POST: 'Questo gruppo non esiste più',
    USER_NOT_AUTHORIZED: 'Può farlo solo l’admin del gruppo',
    BANK_TRANSACTION_NOT_EXISTS: 'Questo movimento non esiste',
    BUILD_LINK: 'Non siamo riusciti a collegarci alla tua banca. Riprova.',
    IMPORT_TRANSACTIONS: 'Non siamo riusciti a leggere i movimenti della tua banca. Riprova.',
    NO_TRANSACTIONS: 'Non ci sono movimenti su questo conto',
  },
} satisfies typeof en;
