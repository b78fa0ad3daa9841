const texts = {
  profile: 'Profilo',
  trust: 'Affidabilità',
  wallet: 'Wallet',
  invite: 'Invita Amici',
  support: 'Supporto',
  settings: 'Impostazioni',
  logout: 'Esci',
};

export default texts;
