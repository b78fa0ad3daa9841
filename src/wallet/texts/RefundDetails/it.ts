const texts = {
  title: 'Come funzionano i rimborsi',
  subtitle: 'Puoi chiedere un rimborso entro 25 giorni dal pagamento',
  description:
    'Se la richiesta viene accolta, quanto hai pagato torna sul tuo metodo di pagamento e i costi di transazione tornano come coupon per il prossimo pagamento.',
  seeMore: 'Scopri di più',
  button: {
    post: 'Torna indietro',
    refunds: 'Continua',
  },
  step: {
    '0': {
      title: 'Pagamento della quota',
      description: 'Rimborso totale: $$\nCosti di transazione come coupon: $$',
    },
    '2': {
      title: 'Dopo 25 giorni',
      description: 'La quota non può più essere rimborsata',
    },
  },
};

export default texts;
