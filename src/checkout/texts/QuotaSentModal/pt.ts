const texts = {
  title0: 'Já estás dentro!',
  description0: 'A tua quota está paga. Diz olá ao admin no chat do grupo.',
  title1: 'Obtém o acesso',
  description1: 'O admin dá-te o acesso, no grupo ou no chat.',
  title2: 'Algo não funciona?',
  description2: 'Escreve primeiro ao admin. Se não se resolver, podes pedir um reembolso.',
  button: 'Seguinte',
  buttonEnd: 'Concluir',
};

export default texts;
