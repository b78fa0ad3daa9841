const texts = {
  message: 'Nenhum resultado',
};

export default texts;
