const texts = {
  more: 'Ver más',
  less: 'Ocultar',
};

export default texts;
