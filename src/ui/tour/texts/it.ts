import type en from './en';

export default {
  Tutorial: {
    buttonBack: 'Indietro',
    buttonNext: 'Continua',
    createNetflixTitle: 'Scegli il tuo servizio',
    createNetflixContent: 'Paghi uno di questi? Condividilo, e ogni partecipante pagherà la sua parte.',
    createCustomTitle: 'Qualcos’altro?',
    createCustomContent: 'Puoi condividere anche qualsiasi altro servizio, se il fornitore lo permette.',
    networkTitle: 'Questo è il Network',
    networkContent:
      'Ogni scheda è un gruppo creato da un’altra persona su Mivelo.\nToccane una per vedere i dettagli.',
    postJoinTitle: 'Il gruppo',
    postJoinContent:
      'Qui vedi tutti i dettagli del gruppo.\nTocca il pulsante per inviare una richiesta all’admin.',
    vaultletPostRow: {
      title: {
        admin: 'Vaultlet',
        joiner: 'Vaultlet',
      },
      content: {
        admin: 'È il posto sicuro dove puoi conservare le credenziali del servizio',
        joiner: 'È il posto sicuro dove vedi le credenziali del servizio, appena l’admin ti dà accesso',
      },
    },
  },
} satisfies typeof en;
