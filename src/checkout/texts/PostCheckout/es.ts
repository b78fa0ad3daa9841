const texts = {
  title: '¿De qué conoces al admin?',
  declareRelation: {
    connected: 'Confirma tu relación con el admin de este grupo',
    not_connected: 'Elige la relación que tienes con &&',
  },
  buttonContinue: 'Continuar',
  buttonProceed: 'Continuar al pago',
  buttonSend: 'Enviar solicitud',
  datePeriod: '&& – &&',
  price: '$$ al mes',
  priceAnnual: '$$ al año',
  priceExperience: '$$ en total',
  Renewal: {
    monthly: 'Una cuota nueva cada mes',
    annual: 'Una cuota nueva cada año',
  },
  tos: 'He leído las reglas para compartir este servicio y las respetaré',
  tosCustom: 'El proveedor de $$ permite compartirlo, y respetaré sus condiciones',
  rules: 'Leer las reglas',
};

export default texts;
