const texts = {
  back: 'Indietro',
  button: 'RICHIEDI ISTRUZIONI',
  description: 'Inserisci la tua email: ti invieremo le istruzioni per reimpostare la password',
  emailPlaceholder: 'es. alex@example.com',
  title: 'Password dimenticata?',
};

export default texts;
