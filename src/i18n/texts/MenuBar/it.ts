const texts = {
  profile: 'Profilo',
  trust: 'Affidabilità',
  wallet: 'Wallet',
  invite: 'Invita amici',
  support: 'Supporto',
  settings: 'Impostazioni',
  logout: 'Esci',
};

export default texts;
