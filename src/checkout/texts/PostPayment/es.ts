const texts = {
  titleCard: 'Pago',
  titleNoCard: 'Añade tu tarjeta',
  payWith: 'Aceptamos',
  creditCardTitle: 'Datos de la tarjeta',
  typeTitle: 'Pagar con',
  typeCard: 'Mi tarjeta guardada',
  typeChange: 'Otra tarjeta',
  button: 'Confirmar',
  spinner: 'Tu pago está en camino…',
  buttonPay: 'Pagar $$',
  whenCharge: {
    card: {
      title: 'Ahora no pagas nada',
      description:
        'Cuando el admin acepte tu solicitud, vuelve al grupo y paga tu cuota. No se cobra nada por sí solo.',
    },
    noCard: {
      description:
        'Ahora solo guardamos tu tarjeta. Pagas tu cuota más tarde, cuando el admin acepte tu solicitud.',
    },
  },
  info: 'Te avisaremos en cuanto responda el admin.',
};

export default texts;
