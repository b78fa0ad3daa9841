const texts = {
  button: 'Percebi',
  description: 'Parabéns! Recebeste um cupão de && para começares a partilhar.',
  title: 'Uma oferta para ti!',
};

export default texts;
