const texts = {
  welcomeTitle: 'Te damos la bienvenida',
  title: 'Elige los servicios que ya usas o que te gustaría usar',
  skip: 'Omitir',
};

export default texts;
