const texts = {
  annual: 'Por ano',
  monthly: 'Por mês',
  created: 'Grupo criado em',
  badgeShield: {
    inside: 'Pagamento protegido: se o serviço não funcionar, pede o teu dinheiro de volta',
    visitor: 'Só pagas quando o admin aceitar o teu pedido, e o pagamento está protegido',
    calendar: 'Vais ter acesso ao produto ou serviço:\n&&',
  },
};

export default texts;
