import type en from './en';

export default {
  AdBlockCard: {
    row1: 'Ops…',
    row2: 'Stai usando un ad blocker:',
    row3: 'disattivalo e scopri la promozione per te',
  },
  CrowdfundingCard: {
    title: 'DIVENTA AZIONISTA',
    subtitle1: 'di Mivelo!',
    subtitle2: 'Abbiamo già raccolto',
    subtitle3: 'più di {{amount}}!',
    description:
      'Più di {{users}} hanno investito in Mivelo. Puoi diventare azionista a partire da {{amount}}',
    users: '{{customers}} persone',
  },
  CrowdfundingModal: {
    title: 'Una parte di Mivelo può essere tua!',
    message1: 'Più di {{users}} hanno già investito in Mivelo e abbiamo raccolto più di {{amount}}!',
    message2:
      'In un video ti spieghiamo che cosa vuol dire investire, perché secondo noi conviene e come farlo facilmente.',
    message3: 'Premi il pulsante e scopri come diventare azionista.',
    skip: 'Salta questo passaggio',
    findMore: 'SCOPRI DI PIÙ',
  },
  DisneyPlusCard: {
    title: 'Premi l’immagine e scegli il piano annuale a € 89,99 o quello mensile a € 8,99',
  },
  DisneyPlusLanding: {
    title: 'Prova Disney+ gratis per 7 giorni e poi inizia a condividere!',
    descriptionTitle:
      'Ti consigliamo di provare Disney+ gratis prima di creare un gruppo o di entrare in uno.',
    footer: 'Finita la prova, crea un gruppo: il tuo abbonamento && ti costerà solo §§ al mese!',
    saving: 'condiviso con altri',
    skip: 'Salta questo passaggio',
    buttonPurchase: 'Inizia la prova gratuita',
  },
  F4E: {
    Landing: {
      header: {
        left: {
          Title: {
            single: 'I tuoi servizi preferiti\ngratis per && mese',
            multiple: 'I tuoi servizi preferiti\ngratis per && mesi',
          },
        },
        right: {
          title: 'Inizia creando\nun gruppo',
          service: 'Scegli cosa condividere',
          custom: 'Personalizzato',
          button: 'Attiva la promozione',
        },
      },
      body: {
        title: 'Per attivare la promozione bastano pochi semplici passi:',
        step: {
          1: { content: 'Crea un gruppo pubblico e riempi\ntutti i posti liberi' },
          2: { content: 'Tieni il gruppo al completo\nper 30 giorni' },
          3: {
            Content: {
              single: 'Mivelo ti regala\n&& mese del tuo abbonamento!',
              multiple: 'Mivelo ti regala\n&& mesi del tuo abbonamento!',
            },
          },
        },
      },
      footer: 'Leggi i ##',
      tos: 'Termini e condizioni',
      over: {
        title: 'Questa promozione è per il tuo primo gruppo',
        titleWithoutGroup: 'Questa promozione non è disponibile per te',
        button: 'Scopri che cosa condividere',
      },
    },
  },
  NetworkBanner: {
    surfsharkTitle: 'Proteggi la tua privacy in rete',
    surfsharkButton: 'Scegli la VPN',
    surfsharkDescription: 'Soddisfatti o rimborsati entro 30 giorni',
  },
  PromoHistory: {
    kind: 'Promozione',
  },
  PromotionToken: {
    createdAt: 'ricevuta il &&',
    deletedAt: 'eliminata il &&',
    receivedFrom: 'ricevuta da &&',
    redeemedAt: 'usata il &&',
    promo: {
      auto_promo: 'Promo',
      cross_selling_promo_joiner: 'Black Friday',
      free_4_ever: 'Gratis per te',
      negative_balance_alignment_2019: 'Nota di credito',
      promo_black_friday: 'Promo',
      refund_token: 'Costi di servizio',
      viral_loop: 'Invita gli amici',
      viral_loop_init: 'Invita gli amici',
      viral_loop_v2: 'Invita gli amici',
      viral_loop_welcome: 'Invita gli amici',
    },
    status: {
      active: 'Attiva',
      all: 'Tutte',
      invalid: 'Non valida',
      paused: 'In pausa',
      pending: 'In attesa',
      progress: 'In corso',
      redeem: 'Riscattata',
      refund_failed: 'Rimborso non riuscito',
      refund_pending: 'Rimborso in attesa',
      refunded: 'Rimborsata',
      used: 'Usata',
    },
  },
} satisfies typeof en;
