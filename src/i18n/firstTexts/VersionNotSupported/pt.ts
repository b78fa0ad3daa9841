const texts = {
  button: 'Atualizar',
  description: 'Esta versão da Mivelo já não funciona.\nAtualiza a app para continuares a partilhar.',
  title: 'Está na hora de atualizar',
};

export default texts;
