const texts = {
  postV2: 'Entra no meu grupo e partilhamos o preço de {{title}}',
  network: 'Partilhar no {{network}}',
  copy: 'Copiar o link',
  more: 'Outras formas de partilhar',
};

export default texts;
