import type en from './en';

export default {
  NavBar: {
    items: {
      groups: 'Grupos',
    },
  },
  Group: {
    pending: {
      title: 'Pendentes',
      noResult: 'Não enviaste nenhum pedido',
    },
    joined: {
      title: 'Participo',
      noResult: 'Não participas em nenhum grupo',
    },
    created: {
      title: 'Criados',
      noResult: 'Não criaste nenhum grupo',
    },
  },
  GroupCard: {
    unnamed: 'Grupo',
    monthly: 'POR MÊS',
    earning: 'VAIS RECEBER POR MÊS',
    earning_annual: 'VAIS RECEBER POR ANO',
    renewal: 'Renovação',
    automatic: 'Automática',
    manual: 'Manual',
    status: 'Estado',
    status_participating: 'Participas',
    status_leaving: 'Vais sair em breve',
    status_closing: 'Grupo a fechar',
    status_pending: 'Pedido pendente',
    status_active: 'Grupo ativo',
    status_verify: 'Grupo em verificação',
    status_closed: 'Grupo fechado',
    nextRenewal: 'Próxima renovação',
    leaving: 'Vais sair a',
    joiners: 'Participantes',
    joinersDescription: 'de',
    visibility: 'Visibilidade',
    public: 'Público',
    private: 'Privado',
    willClose: 'Vai fechar a',
    closed: 'Fechado a',
  },
  PostCard: {
    Label: {
      accepted: 'Pedido aceite',
      full: 'Completo',
      pendingPayment: 'Por pagar',
    },
  },
} satisfies typeof en;
