const texts = {
  title: 'Relación',
  description: 'Elige la relación que tienes con esta persona',
  button: 'Enviar',
};

export default texts;
