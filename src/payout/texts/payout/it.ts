import type en from './en';

export default {
  PayoutPage: {
    title: 'Preleva',
    description:
      'Quanto vuoi prelevare?\nScrivi al massimo il credito che puoi prelevare. Fino a {{threshold}} ogni prelievo costa {{amount}}.\n\nRiceverai il bonifico entro 48 ore lavorative.',
    freeDescription:
      'Quanto vuoi prelevare?\nScrivi al massimo il credito che puoi prelevare. Non costa nulla.\n\nRiceverai il bonifico entro 48 ore lavorative.',
    autoPayoutDescription:
      'Quanto vuoi prelevare?\nScrivi al massimo il credito che puoi prelevare. I trasferimenti automatici non costano nulla; se prelevi tu fino a {{threshold}}, paghi {{amount}}.\n\nRiceverai il bonifico entro 48 ore lavorative.',
    Form: {
      amount: 'Quanto prelevi',
      availableAmount: 'Credito disponibile',
      accountHolder: 'Intestatario',
      bankName: 'Banca',
      last4: 'Ultime 4 cifre',
      withdraw: 'Preleva',
      ErrorMinMax: 'Puoi prelevare tra {{min}} e {{max}}',
    },
  },
  ConfirmPayoutDialog: {
    title: 'Riepilogo del prelievo',
    amount: 'Quanto prelevi',
    withdrawFee: 'Costi di servizio',
    tooltip: 'Costi di servizio dei prelievi fino a &&',
    tooltipNoFee: 'Costi di servizio dei prelievi',
    totalAmount: 'Totale',
    confirm: 'Conferma',
    actions: {
      error: 'Il prelievo non è riuscito',
      kept: '{{reason}}\nI tuoi soldi sono ancora nel Wallet.',
      taken: '{{reason}}\nNel frattempo un altro prelievo ha tolto {{amount}} dal tuo Wallet.',
      unsure: '{{reason}}\nControlla il credito prima di riprovare.',
      success: 'Prelievo riuscito',
      changed:
        'Il credito, i costi o il conto bancario sono cambiati: non è stato prelevato nulla. Dai un’occhiata e riprova.',
      unanswered: 'Non siamo riusciti a confermare il tuo prelievo. Riprova: i soldi partono una volta sola.',
      unknown: 'Non siamo riusciti a controllare il tuo credito, quindi non hai prelevato nulla. Riprova.',
    },
  },
  MigrationPage: {
    title: 'Aggiornamento del Wallet',
    TO_MIGRATE:
      'Abbiamo cambiato tecnologia. Prima di prelevare, chiedi al supporto di aggiornare il tuo Wallet. Ci vogliono al massimo 2 giorni lavorativi e ti scriviamo appena puoi prelevare.',
    WAITING_SUPPORT:
      'Abbiamo ricevuto la tua richiesta. Ti scriviamo appena puoi prelevare: di solito ci vogliono 2 giorni lavorativi.',
    COMPLETED: 'Qualcosa è andato storto. Ricarica la pagina.\nSe non cambia nulla, scrivi al supporto.',
    migrate: 'CHIEDI L’AGGIORNAMENTO',
    success: 'Richiesta inviata. Ti scriviamo quando il tuo Wallet è aggiornato.',
    error: 'La tua richiesta non è arrivata. Riprova e, se succede ancora, scrivi al supporto.',
  },
  Latam: {
    AskInstructions: {
      title: 'Chiedi le istruzioni via email',
      amount: 'Quanto prelevi',
      country: 'Paese di residenza',
      description: 'Dicci dove vivi. Ti mandiamo un’email con tutto quello che serve per il trasferimento.',
      button: 'Invia la richiesta',
    },
    WillReceiveEmail: {
      title: 'Abbiamo ricevuto la tua richiesta',
      description: 'Ti mandiamo le istruzioni via email. Controlla la tua casella.',
      button: 'Ho capito',
    },
  },
} satisfies typeof en;
