const texts = {
  title: 'Estás em boas mãos',
  management: {
    start: 'Pagamentos seguros: $$',
    end: {
      true: 'pagas na Mivelo, e os dados do teu cartão ficam com o fornecedor de pagamentos',
      false: 'não pagas nada até o admin te aceitar',
    },
  },
  assurance: {
    start: 'Garantia: $$',
    end: 'se o serviço não funcionar, podes pedir um reembolso',
  },
  effort: {
    start: 'Sem compromisso: $$',
    end: 'sai do grupo quando quiseres',
  },
};

export default texts;
