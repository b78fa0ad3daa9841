const texts = {
  title: 'Mais opções',
  invite: 'Convidar para o grupo',
  editRating: 'Alterar a avaliação',
  askRefund: 'Pedir reembolso',
  cancelRefund: 'Cancelar o reembolso',
  quit: 'Sair do grupo',
  cancel: 'Retirar o pedido',
};

export default texts;
