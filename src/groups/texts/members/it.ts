import type en from './en';

export default {
  DeletePostDialog: {
    empty: {
      title: 'Chiudi il gruppo',
      description: 'Vuoi davvero chiudere il tuo gruppo?',
    },
    full: {
      title: 'Sospendi il gruppo',
      description:
        'Prima di continuare: i partecipanti devono poter usare il servizio fino al &&\n\nDopo usciranno dal gruppo, che si chiuderà da solo\n\n&&\nSe hanno problemi con il servizio, hanno diritto a un rimborso',
      remember: 'Ricorda!',
      lastShare: 'termine dell’ultima quota pagata',
    },
  },
  EditPostModal: {
    title: 'Impostazioni del gruppo',
    cover: 'Cambia la copertina',
    availabilityTitle: 'Numero massimo di partecipanti',
    availabilityPlaceholder: 'Scegli un numero',
    slotsKept: 'I partecipanti e le persone che hai accettato mantengono il posto',
    visibilityTitle: 'Visibilità del gruppo',
    visibilityPublicTitle: 'Pubblico',
    visibilityPrivateTitle: 'Privato',
    buttonConfirm: 'Conferma',
    buttonDelete: 'Chiudi il gruppo',
    migrate: 'Cambia piano',
  },
  KickDialog: {
    title: 'Rimuovi dal gruppo',
    description:
      'Se continui, questa persona uscirà dal tuo gruppo alla scadenza dell’ultima quota pagata &&',
    expired: {
      title: 'Rimuovi dal gruppo',
      description:
        'L’ultima quota di questa persona è scaduta il &&. Se continui, uscirà subito dal tuo gruppo.',
    },
  },
  MigrateNetflix: {
    title: 'Cambia piano Netflix',
    Details: {
      description:
        'I gruppi Netflix cambiano: passa il tuo a uno dei nuovi piani, così tutto funziona al meglio.',
      list: {
        title: 'Bastano 3 passi',
        description_1: 'Premi “Continua”',
        description_2: 'Scegli il piano più adatto a te',
        description_3: 'Scegli i partecipanti che vuoi tenere nel gruppo',
      },
    },
    SelectPlan: {
      title: 'Scegli un piano',
      description: 'Scegli il piano più adatto a te',
      maxUser: 'Posti per i partecipanti: {{totalSlots}}',
      maxUserForOne: '{{totalSlots}} posto per i partecipanti',
      month: 'mese',
      duration: { MONTHLY: 'Abbonamento mensile', ANNUAL: 'Abbonamento annuale' },
    },
    Joiners: {
      description: 'Scegli i partecipanti',
      chosen: 'Posti occupati: {{members}}/{{totalSlots}}. Chi non scegli perde il posto nel gruppo.',
      button: 'Cambia piano',
    },
    LeaveOut: {
      title: 'Lasciare fuori qualcuno?',
      description: 'Chi non passa al nuovo piano perde il posto nel gruppo:\n&&',
    },
    Success: {
      title: 'Il tuo gruppo ha un nuovo piano!',
      description:
        'Lo trovi tra i gruppi creati con i partecipanti che hai scelto, il nuovo prezzo e la stessa data di rinnovo.',
      button: 'Vai al gruppo',
    },
  },
  PostMembers: {
    admin: 'Admin',
    expired: 'Quota scaduta il &&',
    expires: 'Scade il &&',
    joinerSince: 'Nel gruppo dal &&',
    rememberPayment: 'Sollecita',
    willExpire: 'Uscirà dal gruppo il &&',
    youWillExpire: 'Uscirai dal gruppo il &&',
  },
  PostMoreModal: {
    title: 'Altre azioni',
    invite: 'Invita nel gruppo',
    editRating: 'Modifica la valutazione',
    askRefund: 'Chiedi un rimborso',
    cancelRefund: 'Annulla il rimborso',
    quit: 'Lascia il gruppo',
    cancel: 'Ritira la richiesta',
  },
  PostRequestsModal: {
    title: 'Le tue richieste',
    description: 'Qui vedi chi vuole entrare nel tuo gruppo',
  },
  RememberPaymentModal: {
    title: 'Pagamento sollecitato',
    description:
      'Abbiamo inviato un’email per ricordare il pagamento\n\nSe non arriva entro 48 ore, ti consigliamo di rimuovere questa persona con la X accanto al suo nome',
    button: 'Ho capito',
  },
  SharePostModal: {
    title: 'Invita qualcuno nel gruppo',
    inviteVia: 'Invita con',
    inviteFriends: 'Invita i tuoi amici su Mivelo',
    findFriends: 'Trova i tuoi amici',
    search: 'Cerca per nome',
  },
  SharePostsModal: {
    title: 'Trova altri partecipanti',
    description: 'Condividi il link su Facebook o WhatsApp: il gruppo si riempie molto prima',
    quoteForOne:
      'Condivido && su Mivelo!\n\nEntra nel mio gruppo e usa && per soli && al mese.\nResta && posto libero. Non aspettare!',
    quote:
      'Condivido && su Mivelo!\n\nEntra nel mio gruppo e usa && per soli && al mese.\nPosti liberi: &&. Non aspettare!',
    slots: 'Posti liberi: &&/&&',
    button: { later: 'Più tardi' },
  },
} satisfies typeof en;
