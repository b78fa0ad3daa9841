import type en from './en';

export default {
  ContactNetwork: {
    Header: {
      trust: 'Affidabilità: &&',
      title: 'Crea un gruppo di condivisione',
      servicePlaceholder: 'Scegli il servizio da condividere',
      button: 'Crea un gruppo',
    },
  },
  FullNetwork: {
    back: 'Servizi precedenti',
    forward: 'Altri servizi',
    categories: 'Categorie',
    empty: 'Qui non ci sono ancora gruppi',
    posts: 'Tutti i gruppi',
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
  PostCardCreateGroup: {
    line1: '&& è stato cercato più di && volte!',
    line2: 'Riempi il gruppo in meno di && minuti',
    line2f4u: 'Crea un gruppo e accedi alla promo &&',
    f4u: '“Gratis per te”',
    button: 'Crea un gruppo',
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
