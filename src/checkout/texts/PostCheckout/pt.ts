const texts = {
  title: 'De onde conheces o admin?',
  declareRelation: {
    connected: 'Confirma a tua relação com o admin deste grupo',
    not_connected: 'Escolhe a relação que tens com &&',
  },
  buttonContinue: 'Continuar',
  buttonProceed: 'Continuar para o pagamento',
  buttonSend: 'Enviar pedido',
  datePeriod: '&& -> &&',
  price: '$$ por mês',
  priceAnnual: '$$ por ano',
  priceExperience: '$$ no total',
  Renewal: {
    monthly: 'Uma quota nova todos os meses',
    annual: 'Uma quota nova todos os anos',
  },
};

export default texts;
