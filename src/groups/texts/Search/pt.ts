const texts = {
  title: 'Escreve no campo de pesquisa o nome do serviço que queres encontrar',
  empty: 'Nenhum grupo encontrado. Experimenta outro nome.',
};

export default texts;
