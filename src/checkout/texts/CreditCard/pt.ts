const texts = {
  buttonAdd: 'Guardar cartão',
  buttonUpdate: 'Trocar cartão',
  buttonDelete: 'Eliminar',
  buttonCancelUpdate: 'Manter o anterior',
  description: 'Escreve os dados do novo cartão. O anterior fica até o novo estar guardado.',
  tooltip: {
    empty: 'Não tens nenhum cartão guardado',
    notDetachable: 'Pagas um grupo com este cartão: podes trocá-lo, mas não eliminá-lo',
  },
};

export default texts;
