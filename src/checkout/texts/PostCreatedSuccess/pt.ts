const texts = {
  title: 'O teu grupo está online!',
  description: 'Agora és admin de um grupo e podes partilhar a tua conta && com outras pessoas',
  listOne: 'As pessoas encontram o teu grupo e pedem para entrar',
  listTwo: 'Recebes um aviso e escolhes quem aceitar',
  listThree: 'Pagam, e o dinheiro chega à tua Carteira',
  button: 'Ir para o grupo',
};

export default texts;
