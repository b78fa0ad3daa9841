const texts = {
  from: 'De',
  to: 'Até',
  empty: 'Sem movimentos neste período',
  promo: {
    auto_promo: 'Mês grátis',
    cross_selling_promo_joiner: 'Promoção por um segundo grupo',
    free_4_ever: 'Grátis para ti',
    promo_black_friday: 'Black Friday',
    refunded_fee: 'Taxa de serviço reembolsada',
    refund_token: 'Cupão de reembolso',
    viral_loop: 'Pessoa convidada',
    viral_loop_init: 'Pessoa convidada',
    viral_loop_v2: 'Pessoa convidada',
    viral_loop_welcome: 'Prenda de boas-vindas',
  },
};

export default texts;
