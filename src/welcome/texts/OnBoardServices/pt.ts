const texts = {
  welcomeTitle: 'Damos-te as boas-vindas',
  title: 'Escolhe os serviços que já usas ou que gostavas de usar',
  skip: 'Saltar',
};

export default texts;
