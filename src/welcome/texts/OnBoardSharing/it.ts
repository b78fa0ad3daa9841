const texts = {
  title: 'Inizia a condividere',
  joinGroup: 'Entra in un gruppo',
  joinGroupDescription: 'Usa gli abbonamenti offerti dalla community e condividine il costo',
  join: 'Entra ora',
  shareSubscription: 'Condividi un abbonamento',
  shareSubscriptionDescription: 'Crea il tuo gruppo e condividi il costo del servizio con la community',
  create: 'Crea il tuo gruppo',
};

export default texts;
