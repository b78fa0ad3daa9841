const texts = {
  title: 'Completa la registrazione',
  dateOfBirth: 'Data di nascita',
  countryResidence: 'Paese',
  stateResidence: 'Stato',
  cityResidence: 'Città',
  promoCode: 'Hai un codice promo?',
  informativeMessage: 'Decidi tu se vuoi ricevere le nostre email. Puoi cambiare idea nelle impostazioni.',
  checkBox: 'Voglio ricevere novità e offerte da Mivelo',
  button: 'Continua',
  isUnderAge: 'Per creare un account Mivelo devi avere almeno 18 anni',
  day: 'Giorno',
  month: 'Mese',
  orText: 'o',
  year: 'Anno',
  countryTitle: 'Dove vivi?',
  insertPromoCode: 'Codice promo',
  question: 'Accedi',
  Tos: {
    first: 'Accetto i',
    second: 'Termini d’uso',
    third: 'e ho letto',
    fourth: 'l’Informativa sulla privacy',
  },
  Errors: {
    Name: {
      is: 'Il nome può contenere solo lettere',
      equalsSurname: 'Il nome non può essere uguale al cognome',
      alpha: 'Il nome può contenere solo lettere',
      name_min_len: 'Il nome deve avere almeno 2 caratteri',
    },
    Surname: {
      is: 'Il cognome può contenere solo lettere',
      equalsName: 'Il cognome non può essere uguale al nome',
      alpha: 'Il cognome può contenere solo lettere',
      surname_min_len: 'Il cognome deve avere almeno 2 caratteri',
    },
    Email: {
      regexp: 'Inserisci un’email valida',
    },
    Password: {
      min_len: 'Almeno 8 caratteri',
      max_len: 'Massimo 40 caratteri',
      number: 'Almeno un numero',
      symbol: 'Almeno un simbolo',
      lower: 'Almeno una minuscola',
      upper: 'Almeno una maiuscola',
    },
    Country: {
      isEmpty: 'Scegli un Paese',
    },
    State: {
      isEmpty: 'Scegli uno Stato',
    },
    City: {
      isEmpty: 'Scegli una città',
    },
  },
};

export default texts;
