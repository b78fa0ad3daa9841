const texts = {
  PAYMENT: {
    received: 'Recebidos',
    sent: 'Enviados',
    refund_pending: 'Pendentes',
    refund_declined: 'Recusados',
    refunded: 'Reembolsados',
  },
};

export default texts;
