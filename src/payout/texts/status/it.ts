import type en from './en';

export default {
  FinancialStatusPage: {
    title: {
      verified: 'Il tuo account è verificato',
      pending: 'Stiamo verificando il tuo account',
      unverified: 'Ci mancano alcuni tuoi dati',
    },
    description: {
      verified:
        'Il tuo account è attivo e rispetta le regole di Stripe, che gestisce i pagamenti in sicurezza.',
      unverified:
        '<strong>Attenzione:</strong> dacci i dati che mancano per continuare a usare Mivelo secondo le regole di Stripe, che gestisce i pagamenti in sicurezza.',
    },
    UserInfo: {
      status: {
        verified: 'Account attivo',
        pending: 'Account in verifica',
        unverified: 'Account incompleto',
      },
    },
    Payment: {
      title: 'Incassi',
      description: {
        verified: 'Puoi ricevere i pagamenti e i rinnovi di chi partecipa ai tuoi gruppi.',
        unverified:
          'Tra poco non potrai più ricevere i pagamenti e i rinnovi di chi partecipa ai tuoi gruppi.',
      },
    },
    Payout: {
      title: 'Prelievi',
      description: {
        verified: 'Puoi prelevare il credito disponibile dal tuo Wallet di Mivelo.',
        unverified: 'Tra poco non potrai più prelevare il credito disponibile dal tuo Wallet di Mivelo.',
      },
      needHelp: 'Non riesci a verificare il tuo account? {{contactUs}}',
      contactUs: 'Scrivici',
    },
    button: {
      verified: 'TORNA AL NETWORK',
      pending: 'TORNA AL NETWORK',
      unverified: 'VERIFICA L’ACCOUNT',
    },
  },
} satisfies typeof en;
