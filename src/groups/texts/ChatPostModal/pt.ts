const texts = {
  title: 'Acesso ao chat',
  description:
    'Podes escrever no chat do grupo assim que o teu pedido for aceite.\nCarrega em “ENTRAR NO GRUPO” para o enviar.',
  button: 'Percebi',
};

export default texts;
