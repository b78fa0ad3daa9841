const texts = {
  title: 'Attiva Vaultlet',
  body: 'Salva le credenziali per accedere a {{name}}',
  cancel: 'Annulla',
  back: 'Indietro',
  save: 'Salva',
  username: 'Nome utente o email',
  password: 'Password',
  link: 'Link d’invito',
  address: 'Indirizzo di residenza',
  description: {
    title: 'Che cos’è?',
    body: 'Vaultlet è una cassaforte virtuale in cui salvi le credenziali del servizio che condividi. Solo chi ha pagato la sua quota può vederle e dire se funzionano.',
  },
  vaultletType: {
    USERNAME_AND_PASSWORD: {
      title: 'Nome utente e password',
      description: 'Se per accedere al servizio servono nome utente e password',
    },
    ADDRESS: {
      title: 'Link d’invito',
      description: 'Se puoi invitare gli altri con un link',
    },
  },
};

export default texts;
