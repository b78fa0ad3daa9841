const texts = {
  relation: 'Confirma a relação',
  send: 'Envia o pagamento',
  step: 'Passo && de &&',
  stepDesktop: '&&. &&',
};

export default texts;
