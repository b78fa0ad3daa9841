const texts = {
  title: '{{fullname}} ti ha invitato nel suo gruppo',
  shareMonthly: 'Condividi il costo di',
  monthly: 'Al mese',
  freeSlot: 'Posti liberi',
  outOfFive: '<h1>{{free}}</h1> di {{total}}',
  vaultlet: 'Vaultlet',
  accessInformation: 'Dati di accesso salvati',
  members: 'Partecipanti: {{count}}',
  signUp: 'Registrati ed entra nel gruppo',
  howItWorks: 'Scopri come funziona',
  invalidLink: 'Il link di invito non è valido',
};

export default texts;
