const texts = {
  more: 'Mostra altro',
  less: 'Nascondi',
};

export default texts;
