const texts = {
  from: 'Dal',
  to: 'Al',
  empty: 'Nessun movimento in questo periodo',
  promo: {
    auto_promo: 'Mese gratis',
    cross_selling_promo_joiner: 'Promozione per un secondo gruppo',
    free_4_ever: 'Gratis per te',
    promo_black_friday: 'Black Friday',
    refunded_fee: 'Costi di servizio rimborsati',
    refund_token: 'Coupon di rimborso',
    viral_loop: 'Persona invitata',
    viral_loop_init: 'Persona invitata',
    viral_loop_v2: 'Persona invitata',
    viral_loop_welcome: 'Regalo di benvenuto',
  },
};

export default texts;
