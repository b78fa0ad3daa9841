const texts = {
  titleCard: 'Pagamento',
  titleNoCard: 'Aggiungi la tua carta',
  payWith: 'Accettiamo',
  creditCardTitle: 'Dati della carta',
  typeTitle: 'Paga con',
  typeCard: 'La mia carta salvata',
  typeChange: 'Un’altra carta',
  button: 'Conferma',
  spinner: 'Il tuo pagamento è in corso…',
  buttonPay: 'Paga $$',
  whenCharge: {
    card: {
      title: 'Ora non paghi niente',
      description:
        'Quando l’admin accetta la tua richiesta, torna nel gruppo e paga la tua quota. Non viene addebitato niente da solo.',
    },
    noCard: {
      description:
        'Ora salviamo solo la tua carta. Paghi la tua quota più tardi, quando l’admin accetta la tua richiesta.',
    },
  },
  info: 'Ti avvisiamo appena l’admin risponde.',
};

export default texts;
