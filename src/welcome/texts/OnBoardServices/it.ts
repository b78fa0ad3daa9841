const texts = {
  welcomeTitle: 'Ti diamo il benvenuto',
  title: 'Scegli i servizi che usi già o che vorresti usare',
  skip: 'Salta',
};

export default texts;
