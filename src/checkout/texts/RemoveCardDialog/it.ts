const texts = {
  title: 'Eliminare la tua carta?',
  description: 'Dovrai inserirla di nuovo prima del prossimo pagamento.',
};

export default texts;
