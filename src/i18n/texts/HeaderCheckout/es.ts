const texts = {
  relation: 'Confirma la relación',
  send: 'Envía el pago',
  step: 'Paso && de &&',
  stepDesktop: '&&. &&',
};

export default texts;
