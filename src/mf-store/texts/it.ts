export default {
  store: 'Store',
  purchases: 'I tuoi acquisti',
  for: 'Per <child>{{value}}</child>',
  from: 'Da <child>{{value}}</child>',
  activeService: 'Servizio attivo',
  error: 'Qualcosa è andato storto. Riprova più tardi.',
  noOffer: 'In questo momento non c’è niente in vendita',
  Catalog: {
    AUTO_PAYOUT_FEATURE: {
      description: 'Ricevi ogni mese sul tuo conto le quote dei tuoi partecipanti',
    },
    NO_FEE: {
      description: 'Entra in tutti i gruppi che vuoi senza pagare i costi di servizio!',
    },
    DEDICATED_SUPPORT: {
      description: 'Aspetti molto meno e ricevi aiuto anche al telefono.',
    },
  },
  Service: {
    AUTO_PAYOUT_FEATURE: {
      description: [
        'Il 15 e il 28 di ogni mese trasferiamo sul tuo conto il credito disponibile nel tuo Wallet Mivelo, senza commissioni anche se è meno di 15,00 €.',
      ],
    },
    NO_FEE: {
      description: [
        'Entra in tutti i gruppi che vuoi, senza limiti e senza pagare i costi di servizio a ogni pagamento. Più servizi condividi, più risparmi.',
      ],
    },
    DEDICATED_SUPPORT: {
      description: [
        'Ti rispondiamo entro 12 ore lavorative invece di 5 giorni. E per qualsiasi domanda il nostro team ti aiuta al telefono.',
      ],
    },
    subDescription: '*L’abbonamento non si rinnova da solo',
    buy: 'Compra ora',
  },
  Payment: {
    title: 'Metodo di pagamento',
    description:
      'Puoi usare il credito del tuo Wallet Mivelo o una carta di credito. Accettiamo quasi tutte le carte dei principali circuiti',
    purchase: 'Il tuo acquisto',
    expiryDate: 'Scade: {{date}}',
    INSUFFICIENT_BALANCE: 'Credito insufficiente nel Wallet',
    confirm: 'Conferma',
    unanswered:
      'Non sappiamo ancora se il pagamento è arrivato. Premi di nuovo Conferma: paghi una volta sola.',
    cardChanged: 'La tua carta salvata è cambiata. Dai un’occhiata e conferma di nuovo.',
  },
  PaymentProcess: {
    processing: 'Pagamento in corso...',
    done: 'Pagamento effettuato',
    failed: 'Pagamento non riuscito',
    successful: 'Pagamento riuscito',
    confirmed: 'Acquisto confermato!',
    startSharing: 'Inizia a condividere',
  },
  Purchases: {
    title: 'Acquisti nello Store',
    onThe: 'in data {{date}}',
    noPurchase: 'Non hai ancora comprato niente',
  },
  Periods: {
    month: '{{duration}} mese',
    months: '{{duration}} mesi',
    year: '{{duration}} anno',
    years: '{{duration}} anni',
    forever: 'per sempre',
  },
};
