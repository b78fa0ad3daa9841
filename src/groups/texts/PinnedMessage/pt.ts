const texts = {
  more: 'Mostrar mais',
  less: 'Ocultar',
};

export default texts;
