const texts = {
  AccountTrust: {
    info: 'Completa il profilo e le missioni per aumentare il tuo livello di affidabilità',
  },
  VerifyIBANModal: {
    newCode: 'Ti abbiamo inviato un nuovo codice di verifica. Arriverà a breve.',
  },
  CreateStore: {
    uploadCover: 'Stiamo caricando l’immagine di copertina',
  },
  PostButton: {
    ended: 'Questo gruppo è terminato',
    kicked: 'Non fai più parte di questo gruppo. Cercane un altro in cui entrare.',
    ownedFull: 'Complimenti! Il tuo gruppo è al completo.',
    pending: 'L’admin deve ancora rispondere alla tua richiesta',
    quit: 'Uscirai da questo gruppo alla scadenza della tua quota. Fino ad allora puoi usare il servizio.',
    suspended: 'Al momento questo gruppo è sospeso',
    submitted: 'Pagamento in corso. Ricarica la pagina.',
  },
  SettingStore: {
    changeAvatar: 'Stiamo caricando la tua foto del profilo',
  },
  Vaultlet: {
    PostRow: {
      onPress: {
        empty: 'L’admin di questo gruppo non ha ancora salvato le credenziali',
        not_authorized: 'Solo i partecipanti attivi del gruppo possono vedere le credenziali',
      },
    },
  },
  Withdraw: {
    pending: 'Stiamo controllando il tuo documento. Potrai prelevare appena sarà approvato.',
  },
  WithdrawDocumentType: {
    disabled: 'Questo documento non è accettato nel tuo Paese. Scegline un altro.',
  },
  WithdrawForm: {
    uploadDocument: 'Stiamo caricando il tuo documento',
  },
};

export default texts;
