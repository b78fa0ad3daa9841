import type en from './en';

export default {
  EditVaultletModal: {
    cancel: 'Annulla',
  },
  Info: {
    CryptoStore: { unchanged: 'Non hai cambiato nulla' },
    EditVaultletModal: { saving: 'Le tue credenziali si stanno ancora salvando' },
  },
  Vaultlet: {
    PostRow: {
      title: 'Vaultlet del gruppo',
      description: { admin: 'Salva le credenziali', saved: 'Credenziali salvate' },
    },
    Key: {
      tooltip: {
        default: {
          MISSING: 'Credenziali non salvate',
          UNKNOWN: 'Credenziali non verificate',
          VALID: 'Credenziali confermate',
          WRONG: 'Credenziali errate',
        },
        spotify: {
          MISSING: 'Indirizzo non salvato',
          UNKNOWN: 'Indirizzo da verificare',
          VALID: 'Indirizzo confermato',
          WRONG: 'Indirizzo errato',
        },
      },
    },
    Joiners: {
      rating: { TRIAL: 'In prova', UNKNOWN: 'Da verificare', VALID: 'Confermate', WRONG: 'Errate' },
    },
    Manager: {
      status: { title: 'Stato delle credenziali:' },
      banner: {
        badRating:
          'I partecipanti dicono che le credenziali che hai salvato non funzionano.\nControllale e, se serve, aggiornale',
      },
      button: {
        save: 'Aggiorna le credenziali',
        rate: 'Verifica le credenziali',
        show: 'Mostra',
        copy: 'Copia',
      },
      ratings: {
        title: {
          admin: 'Le verifiche dei partecipanti',
          joiner: { rated: 'Verifiche', not_rated: 'La tua verifica' },
        },
        description: {
          admin: 'Qui vedi se le credenziali che hai salvato funzionano per i partecipanti',
          joiner: 'Aiuta gli altri a capire se le credenziali del gruppo sono corrette!',
        },
      },
    },
    joinerInfoMessage:
      'Non puoi vedere la password dell’admin. Puoi solo usarla per accedere al servizio condiviso.',
    HowModal: {
      title: 'Come funziona Vaultlet?',
      description: 'Vaultlet custodisce le credenziali e permette di verificare se funzionano',
      button: 'Ho capito',
      instructions: {
        default: {
          not_rated: {
            title: 'Credenziali da verificare',
            description: 'I partecipanti del gruppo non hanno ancora provato le credenziali',
          },
          correct: {
            title: 'Credenziali confermate',
            description: 'I partecipanti del gruppo hanno confermato che le credenziali funzionano',
          },
          wrong: {
            title: 'Credenziali errate',
            description: 'Con le credenziali salvate non si accede al servizio condiviso',
          },
        },
        spotify: {
          not_rated: {
            title: 'Indirizzo non confermato',
            description: 'L’indirizzo manca, o nessuno l’ha ancora confermato',
          },
          correct: { title: 'Indirizzo salvato', description: 'L’admin ha salvato il suo indirizzo' },
          wrong: {
            title: 'Indirizzo errato',
            description: 'L’indirizzo salvato non è reale o non è quello giusto',
          },
        },
      },
    },
    LetUsKnowModal: {
      title: 'Attenzione!',
      description: 'Stai per vedere le credenziali\nProvale, poi torna qui a dirci se funzionano',
      button: 'Ho capito',
    },
    RateModal: {
      title: 'Verifica le credenziali',
      description: 'Le credenziali dell’admin funzionano?\nScegli una risposta',
      button: 'Invia',
      rating: { WRONG: 'Non funzionano', CORRECT: 'Funzionano' },
    },
    BadRatingModal: {
      title: 'Problema con le credenziali',
      description:
        'I partecipanti hanno avuto problemi con le credenziali che hai salvato su Vaultlet\n\nControlla che siano corrette',
      button: 'Continua',
    },
    JoinerEmailModal: {
      title: 'Email per %%',
      description:
        'Di’ all’admin con quale email vuoi usare &&: gliela invieremo per email e la salveremo nella chat del gruppo\n&&',
      button: 'Salva l’email',
      footerDescription: 'L’admin ti manderà un link d’invito in chat o per email.',
      remember: 'Ricorda:',
      footer:
        'Per usare bene il piano && è importante che tutti indichino lo stesso indirizzo di residenza.\n&&',
      footerRemember: 'Trovi l’indirizzo dell’admin su Vaultlet',
    },
  },
} satisfies typeof en;
