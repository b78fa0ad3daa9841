const texts = {
  address: 'Inserisci un indirizzo valido',
  city: 'Inserisci una città valida',
  default: 'Il formato non è valido',
  email: 'Inserisci un’email valida',
  iban: 'Può contenere solo lettere e numeri',
  name: 'Non può contenere caratteri speciali',
  number: 'Deve essere un numero',
  password: 'La password deve contenere almeno una minuscola, una maiuscola e un numero',
  surname: 'Non può contenere caratteri speciali',
};

export default texts;
