import type en from './en';

export default {
  Contacts: {
    friends_v2: 'Amici <1>({{friends}})</1>',
    requests: 'Richieste ($$)',
    suggestions: 'Suggerimenti per te',
    seeAll: 'Vedi tutto',
    noIncoming: 'Nessuna richiesta in attesa',
    onlySent: 'Inviate da te, in attesa di risposta.',
    noSuggestions: 'Per ora nessun suggerimento',
  },
  ContactsModule: {
    contacts: '%% amici',
    contact: '%% amico',
    received: 'Ricevute',
    sent: 'Inviate',
    empty: {
      incoming: 'Nessuna richiesta in attesa',
      invited: 'Nessuna tua richiesta aspetta una risposta',
      suggestions: 'Per ora nessun suggerimento',
      contacts: 'Non hai ancora contatti',
      search: 'Nessuno dei tuoi contatti si chiama così',
    },
  },
  DeclineContactDialog: {
    title: 'Vuoi continuare?',
    description: 'La richiesta o la persona sparirà dalla lista.',
  },
} satisfies typeof en;
