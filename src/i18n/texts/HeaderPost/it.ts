const texts = {
  back: 'Indietro',
  home: 'Home',
  title: 'Admin',
};

export default texts;
