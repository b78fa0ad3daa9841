const texts = {
  relation: 'Conferma la relazione',
  send: 'Invia il pagamento',
  step: 'Passo && di &&',
  stepDesktop: '&&. &&',
};

export default texts;
