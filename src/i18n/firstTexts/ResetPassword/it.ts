const texts = {
  buttonResend: 'Invia di nuovo l’email',
  buttonReset: 'Salva',
  confirmPassword: 'Conferma la password',
  confirmPasswordPlaceholder: 'Scrivila di nuovo',
  description: 'Inserisci la nuova password e conservala in un posto sicuro',
  login: 'Oppure accedi',
  password: 'Nuova password',
  passwordPlaceholder: 'Almeno 8 caratteri',
  title: 'Reimposta la password',
  email: 'La tua email attuale',
};

export default texts;
