const texts = {
  title: 'Cambia el nombre del grupo',
  description:
    'Los grupos familiares ya pueden tener un título propio, para que los participantes vean qué servicio se comparte.',
  placeholder: 'Título del grupo',
  save: 'Guardar',
  skip: 'Ahora no',
};

export default texts;
