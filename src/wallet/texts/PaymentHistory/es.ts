const texts = {
  from: 'Desde',
  to: 'Hasta',
  empty: 'No hay movimientos en este periodo',
  promo: {
    auto_promo: 'Mes gratis',
    cross_selling_promo_joiner: 'Promoción por un segundo grupo',
    free_4_ever: 'Gratis para ti',
    promo_black_friday: 'Black Friday',
    refunded_fee: 'Gastos de gestión reembolsados',
    refund_token: 'Cupón de reembolso',
    viral_loop: 'Persona invitada',
    viral_loop_init: 'Persona invitada',
    viral_loop_v2: 'Persona invitada',
    viral_loop_welcome: 'Regalo de bienvenida',
  },
};

export default texts;
