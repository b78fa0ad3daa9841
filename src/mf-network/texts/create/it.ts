/*
 * Italian texts for creating a group, from the choice of a service to the category titles. The
 * English object serves only as a type here and is erased when compiled.
 */
import type en from './en';

/**
 * `custom.prefix` ends in the article "un" and so depends on the gender of `custom.suffix`:
 * "Oppure crea un" + "gruppo personalizzato". Category keys are identifiers and stay in English,
 * as in `storage`, shown as "Cloud".
 */
export default {
  Create: {
    title: 'Scegli un servizio',
    search: 'Quale servizio condividi?',
    customGroup: 'Crea un gruppo personalizzato',
    customGroupDescription: 'Il tuo servizio non è nella lista? Condividilo in un gruppo personalizzato.',
    createGroup: 'Crea il gruppo',
    noResult: {
      title: 'Nessun servizio trovato',
      body: 'Controlla come l’hai scritto o prova un altro nome.',
    },
    custom: {
      title: 'Gruppo personalizzato',
      prefix: 'Oppure crea un',
      suffix: 'gruppo personalizzato',
    },
  },
  ServiceCategoryTitle: {
    teamwork: 'Lavoro di squadra',
    software: 'Software',
    streaming: 'Streaming',
    music: 'Musica',
    sport: 'Sport',
    productivity: 'Produttività',
    gaming: 'Videogiochi',
    reading: 'Lettura',
    security: 'Sicurezza',
    privacy: 'Privacy',
    storage: 'Cloud',
    education: 'Formazione',
    documentary: 'Documentari',
    entertainment: 'Intrattenimento',
    photography: 'Fotografia',
    bundle: 'Pacchetti',
    other: 'Qualcos’altro',
  },
} satisfies typeof en;
