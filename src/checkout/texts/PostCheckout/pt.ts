const texts = {
  title: 'De onde conheces o admin?',
  declareRelation: {
    connected: 'Confirma a tua relação com o admin deste grupo',
    not_connected: 'Escolhe a relação que tens com &&',
  },
  buttonContinue: 'Continuar',
  buttonProceed: 'Continuar para o pagamento',
  buttonSend: 'Enviar pedido',
  datePeriod: '&& – &&',
  price: '$$ por mês',
  priceAnnual: '$$ por ano',
  priceExperience: '$$ no total',
  Renewal: {
    monthly: 'Uma quota nova todos os meses',
    annual: 'Uma quota nova todos os anos',
  },
  tos: 'Li as regras de partilha deste serviço e vou respeitá-las',
  tosCustom: 'O fornecedor de $$ permite a partilha, e vou respeitar as suas condições',
  rules: 'Ler as regras',
};

export default texts;
