const texts = {
  body: 'Estás sem ligação à internet. Verifica a rede e tenta de novo.',
  button: 'Tentar de novo',
};

export default texts;
