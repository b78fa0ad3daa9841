import type en from './en';

const accountDeleted = 'Abbiamo eliminato il tuo account';
const groupLeft = 'Hai lasciato il gruppo';

export default {
  Info: {
    RefundStore: {
      answered: 'Nel frattempo la tua richiesta di rimborso ha già ricevuto risposta',
    },
    VerifyIBANModal: {
      newCode: 'Ti abbiamo inviato un nuovo codice di verifica. Arriverà a breve.',
    },
    PostButton: {
      kicked: 'Non fai più parte di questo gruppo. Cercane un altro in cui entrare.',
      ownedFull: 'Complimenti! Il tuo gruppo è al completo.',
      ownInReview:
        'Stiamo ancora controllando il tuo gruppo. Potrai invitare altre persone appena sarà approvato.',
      pending: 'L’admin deve ancora rispondere alla tua richiesta',
      quit: 'Uscirai da questo gruppo alla scadenza della tua quota. Fino ad allora puoi usare il servizio.',
      suspended: 'Questo gruppo non accetta nuovi partecipanti né pagamenti',
      submitted: 'Pagamento in corso. Ricarica la pagina.',
    },
    PostPayment: {
      totalChanged: 'Il prezzo è cambiato. Dai un’occhiata e conferma di nuovo.',
      cardChanged: 'La tua carta salvata è cambiata. Dai un’occhiata e conferma di nuovo.',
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
      sending: 'Stiamo chiedendo il tuo prelievo di %%',
      onWay: 'Il tuo prelievo di %% è in viaggio verso la tua banca. Ti diciamo com’è andata.',
    },
  },
  Success: {
    ClosedCountryNotice: {
      error: 'Non siamo riusciti a inviare la tua richiesta. Riprova.',
      success: 'Richiesta inviata',
    },
    ContactsModule: {
      accept: 'Hai accettato l’invito',
      refuse: 'Contatto o invito rimosso',
      send: 'Richiesta inviata!',
    },
    CryptoStore: {
      setVault: 'Credenziali cifrate e salvate',
    },
    DeleteAccountModal: {
      delete: accountDeleted,
      DELETING: accountDeleted,
      VERIFICATION_SENT_SMS: 'Abbiamo inviato un codice al numero {{phone}} per verificare la tua identità',
      VERIFICATION_SENT_EMAIL: 'Abbiamo inviato un codice a {{email}} per verificare la tua identità',
    },
    PostEditTitle: {
      title: 'Nome del gruppo aggiornato',
    },
    EditPostModal: {
      delete: 'Gruppo sospeso',
      edit: 'Impostazioni del gruppo aggiornate',
    },
    F4EPostBanner: {
      redeem: 'Hai riscattato il credito della promo “Gratis per te”',
    },
    FacebookModal: {
      connect: 'Account Facebook collegato!',
    },
    Faqs: {
      sendQuestion: 'Abbiamo inviato il tuo messaggio al team di supporto',
    },
    GoogleModal: {
      connect: 'Account Google collegato!',
    },
    ModalAvatar: {
      change: 'Foto del profilo aggiornata',
      delete: 'Foto del profilo rimossa',
    },
    PasswordModal: {
      update: 'Abbiamo inviato un’email a %% per reimpostare la password',
    },
    PostMembers: {
      kickJoiner: 'Fatto! Questa persona uscirà dal gruppo alla data indicata.',
      kickUser: 'Questa persona non fa più parte del gruppo',
    },
    PostMoreModal: {
      cancel: 'Richiesta ritirata',
      quit: groupLeft,
    },
    PostStore: {
      cancelSuspension: 'Gruppo riattivato',
    },
    ProfileModal: {
      update: 'Profilo aggiornato',
    },
    RefundModal: {
      ask: 'Richiesta di rimborso inviata',
    },
    RefundStore: {
      cancelRefund: 'Richiesta di rimborso annullata',
    },
    RelationshipModal: {
      set: 'Relazione aggiornata',
    },
    Request: {
      accept: 'Richiesta accettata!',
      decline: 'Richiesta rifiutata',
    },
    Touchable: {
      clipboard: 'Copiato',
    },
    Vaultlet: {
      Store: {
        sendJoinerEmailToAdmin: 'Abbiamo salvato l’email nella chat del gruppo',
        setRating: 'Grazie, abbiamo salvato la tua risposta',
      },
      message: 'Puoi inviarmi il link d’invito a && o qui in chat, grazie!',
    },
    VerifyEmailModal: {
      resend: 'Ti abbiamo inviato l’email di verifica. Se non la vedi, controlla nello spam.',
    },
    VerifyPhoneModal: {
      verifyCode: 'Numero di telefono verificato!',
    },
    VerifyIBANModal: {
      verifyCode: 'IBAN verificato!',
    },
  },
} satisfies typeof en;
