const texts = {
  back: 'Volver',
  home: 'Inicio',
  title: 'Admin',
};

export default texts;
