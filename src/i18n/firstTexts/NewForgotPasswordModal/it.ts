const texts = {
  title: 'Reimposta la password',
  description: 'Inserisci la tua email: ti invieremo un link per scegliere una nuova password',
  placeholder: 'Email',
  buttonBack: 'indietro',
  buttonContinue: 'invia email',
  Errors: {
    email_not_valid: 'Inserisci un’email valida',
  },
  Success: {
    first: 'Abbiamo inviato un’email a',
    second: 'per reimpostare la password.',
  },
};

export default texts;
