import type en from './en';

export default {
  OnBoardSavings: {
    discoverSaving: 'Scopri quanto risparmi',
    savingTitle: 'Condividendo il costo di {{services}} risparmierai:',
    ofSaving: 'di risparmio all’anno!',
  },
  OnBoardServices: {
    welcomeTitle: 'Ti diamo il benvenuto',
    title: 'Scegli i servizi che usi già o che vorresti usare',
    skip: 'Salta',
  },
  OnBoardSharing: {
    title: 'Inizia a condividere',
    joinGroup: 'Entra in un gruppo',
    joinGroupDescription: 'Usa gli abbonamenti offerti dalla community e condividine il costo',
    join: 'Entra ora',
    shareSubscription: 'Condividi un abbonamento',
    shareSubscriptionDescription: 'Crea il tuo gruppo e condividi il costo del servizio con la community',
    create: 'Crea il tuo gruppo',
  },
} satisfies typeof en;
