const texts = {
  PAYMENT: {
    received: 'Recibidos',
    sent: 'Enviados',
    refund_pending: 'Pendientes',
    refund_declined: 'Rechazados',
    refunded: 'Reembolsados',
  },
};

export default texts;
