const texts = {
  title: 'Come conosci l’admin?',
  declareRelation: {
    connected: 'Conferma la tua relazione con l’admin di questo gruppo',
    not_connected: 'Scegli la relazione che hai con &&',
  },
  buttonContinue: 'Continua',
  buttonProceed: 'Continua al pagamento',
  buttonSend: 'Invia la richiesta',
  datePeriod: '&& – &&',
  price: '$$ al mese',
  priceAnnual: '$$ all’anno',
  priceExperience: '$$ in totale',
  Renewal: {
    monthly: 'Una nuova quota ogni mese',
    annual: 'Una nuova quota ogni anno',
  },
  tos: 'Ho letto le regole di condivisione di questo servizio e le rispetterò',
  tosCustom: 'Il fornitore di $$ permette la condivisione, e rispetterò le sue condizioni',
  rules: 'Leggi le regole',
};

export default texts;
