import type en from './en';

export default {
  Profile: {
    headerTrust: '$$ di affidabilità',
    sendButton: 'Aggiungi ai contatti',
    pendingButton: 'Richiesta inviata',
    currentRelationship: 'La tua relazione con questa persona',
    wantsContact: '%% vorrebbe diventare un tuo contatto',
    refuse: 'Rifiuta',
    headerInfo: 'Informazioni verificate',
    headerEmail: 'Email',
    headerPhone: 'Numero di telefono',
    headerLinked: 'Account collegati',
    headerFacebook: 'Facebook',
    headerGoogle: 'Google',
    yes: 'Sì',
    no: 'No',
    postsShowAll: 'Vedi tutti i gruppi',
    noPosts: 'Nessun gruppo al momento',
    gone: 'Questa persona non è più su Mivelo',
  },
  UserPost: {
    header: 'Gruppi di %%',
  },
} satisfies typeof en;
