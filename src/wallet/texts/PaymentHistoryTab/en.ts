const texts = {
  PAYMENT: {
    received: 'Received',
    sent: 'Sent',
    refund_pending: 'Pending',
    refund_declined: 'Declined',
    refunded: 'Refunded',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PaymentHistoryTab: typeof texts;
  }
}
