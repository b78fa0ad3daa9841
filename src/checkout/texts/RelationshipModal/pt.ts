const texts = {
  tos: 'Li as regras de partilha deste serviço e vou respeitá-las',
  tosCustom: 'O fornecedor de $$ permite a partilha, e vou respeitar as suas condições',
  rules: 'Ler as regras',
};

export default texts;
