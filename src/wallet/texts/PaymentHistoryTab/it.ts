const texts = {
  PAYMENT: {
    received: 'Ricevuti',
    sent: 'Inviati',
    refund_pending: 'In attesa',
    refund_declined: 'Rifiutati',
    refunded: 'Rimborsati',
  },
};

export default texts;
