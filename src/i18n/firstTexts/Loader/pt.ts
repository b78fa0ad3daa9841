const texts = {
  compression: 'A preparar a tua imagem',
  generic: 'A carregar',
  removeCard: 'A remover o teu cartão de crédito',
  saveCard: 'A guardar o teu cartão de crédito',
};

export default texts;
