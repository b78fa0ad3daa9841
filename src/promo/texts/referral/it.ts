import type en from './en';

export default {
  Referral: {
    title: 'Spargi la voce e guadagna fino a <1>{{amount}}</1>',
    description:
      'Ricevi <1>{{amount}}</1> per ogni persona che si registra con il tuo codice ed entra in un gruppo!',
    code: 'Il tuo codice',
    invite: 'Invita',
    steps: 'Bastano 3 semplici passi',
    Share: {
      quote:
        'Ciao! Lo sai che risparmio più dell’80% su Netflix, Disney+ e Now TV solo perché li condivido su Mivelo?\n\nRegistrati su Mivelo con il codice {{code}} e avrai uno sconto di {{amount}}',
    },
    Tutorial: {
      0: 'Manda il codice ai tuoi amici',
      50: 'Ricevono {{price}} da spendere su Mivelo',
      100: 'Ricevi {{price}} per ogni persona che usa il tuo codice ed entra in un gruppo',
    },
  },
  ReferralShareModal: {
    title: 'Condividi il tuo codice',
    description: 'Premi uno dei pulsanti per copiare',
    options: {
      link: {
        title: 'Invita gli amici con un link',
        description: 'Già pronto per i tuoi social.',
      },
      code: {
        title: 'Invita gli amici con un codice',
        description: 'Come testo, più facile da passare.',
      },
    },
    termsOfUse: 'Partecipando accetti i <1>termini e condizioni</1> di questa promozione.',
  },
  ReferralInvitations: {
    invite: 'Persone invitate <1>({{invites}})</1>',
    emptyText: 'Qui vedrai chi hai invitato',
  },
  ReferralEarnings: {
    earned: 'Guadagnato',
    pending: 'Guadagni futuri',
    help: {
      title: 'Che cos’è?',
      what: 'I guadagni futuri sono il credito che sblocchi ogni volta che qualcuno si registra con il tuo codice ed entra in un gruppo.',
      when: 'Sono tuoi quando quella persona è rimasta nel gruppo per più di 25 giorni senza chiedere un rimborso.',
      more: 'Trovi di più nei <1>termini e condizioni</1> della promozione.',
    },
  },
  ReferralLeaderboard: {
    title: 'Classifica',
    YEARLY: 'Annuale',
    MONTHLY: 'Mensile',
    WEEKLY: 'Settimanale',
    empty: 'Nessuno ha ancora guadagnato. Comincia tu!',
  },
  ReferralActivated: {
    EARNED: 'ti ha fatto guadagnare {{amount}}',
    REDEEMABLE: 'ti farà guadagnare {{amount}} tra {{days}} giorni',
    tomorrow: 'ti farà guadagnare {{amount}} tra 1 giorno',
    today: 'ti farà guadagnare {{amount}} oggi',
    PENDING: 'ha un account, ma non è ancora in nessun gruppo',
    REFUNDED: 'era in un gruppo, ma poi lo ha lasciato',
    find: 'Cerca',
    nobody: 'Nessuno si è ancora registrato con il tuo codice',
    notFound: 'Nessuno con questo nome si è registrato con il tuo codice',
  },
  ReferralWelcomeModal: {
    title: 'Spargi la voce e guadagna!',
    description:
      'Guadagna {{amount}} per ogni amico che si registra con il tuo codice e inizia a condividere',
    button: 'Invita',
    leaderboard: {
      title: 'Spargi la voce e guadagna {{amount}} da prelevare per ogni amico che inizia a condividere',
      description: '{{leader}} è al 1º posto! Ha già guadagnato {{amount}}.',
    },
  },
  ReferralJoinerWelcomeModal: {
    title0: 'Congratulazioni!',
    title1: 'Hai guadagnato un coupon di',
    description:
      'Ricordati di ringraziare <strong>{{fullName}}</strong> per averti invitato. Il coupon verrà applicato in automatico al tuo primo pagamento.',
    button: 'Continua',
  },
} satisfies typeof en;
