import type en from './en';

export default {
  FullNetwork: {
    back: 'Servizi precedenti',
    forward: 'Altri servizi',
    categories: 'Categorie',
    empty: 'Qui non ci sono ancora gruppi',
  },
  Home: {
    contactNetwork: 'Gruppi dei miei contatti',
    fullNetwork: 'Network',
  },
  OnBoarding: {
    Share: {
      joinTitle: 'DIVENTA PARTECIPANTE',
      joinDescription: 'Entra in un gruppo già attivo',
      joinButton: 'ENTRA IN UN GRUPPO',
      createTitle: 'DIVENTA ADMIN',
      createDescription:
        'Condividi un tuo servizio con altre persone e ricevi le loro quote direttamente su Mivelo',
      createButton: 'CREA UN GRUPPO',
    },
  },
  Search: {
    title: 'Scrivi nel campo di ricerca il nome del servizio che vuoi trovare',
    empty: 'Nessun gruppo trovato. Prova con un altro nome.',
  },
  ServiceNetwork: {
    allPlans: 'Tutti i piani',
    plans: 'Piani',
    plansPlaceholder: 'Scegli un piano',
    custom: 'Gruppi personalizzati',
  },
  Services: {
    custom: 'Scopri di più',
  },
} satisfies typeof en;
