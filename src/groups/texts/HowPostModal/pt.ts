const texts = {
  titleAdmin: 'E agora?',
  titleJoiner: 'Como funciona?',
  button: 'Percebi',
  one: {
    admin: {
      title: 'Recebe pedidos',
      description: 'Avisamos-te sempre que alguém quiser entrar no teu grupo',
    },
    joiner: {
      title: 'Diz que relação têm',
      description: 'Confirma que relação tens com quem paga a subscrição',
    },
  },
  two: {
    admin: {
      title: 'Partilha e poupa',
      description: 'Dá as boas-vindas aos novos participantes e explica como usar o serviço',
    },
    joiner: {
      title: 'Envia o pedido',
      description: 'Pede para entrar no grupo e adiciona um método de pagamento',
    },
  },
  three: {
    admin: {
      title: 'Responde a tempo',
      description: 'Quando aceitas um pedido, essa pessoa pode pagar a quota e entrar no grupo',
    },
    joiner: {
      title: 'Chat privado',
      description: 'Se o admin aceitar o teu pedido, entras no grupo e podes escrever aos outros',
    },
  },
};

export default texts;
