export default {
  store: 'Store',
  purchases: 'Tus compras',
  for: 'Por <child>{{value}}</child>',
  from: 'Desde <child>{{value}}</child>',
  activeService: 'Servicio activo',
  error: 'Algo ha ido mal. Inténtalo más tarde.',
  noOffer: 'Ahora mismo no hay nada a la venta',
  Catalog: {
    AUTO_PAYOUT_FEATURE: {
      description: 'Recibe cada mes en tu cuenta bancaria las cuotas de tus participantes',
    },
    NO_FEE: {
      description: '¡Únete a todos los grupos que quieras sin pagar gastos de gestión!',
    },
    DEDICATED_SUPPORT: {
      description: 'Espera mucho menos y recibe ayuda por teléfono.',
    },
  },
  Service: {
    AUTO_PAYOUT_FEATURE: {
      description: [
        'El 15 y el 28 de cada mes transferimos a tu cuenta bancaria el saldo disponible de tu Wallet de Mivelo, sin comisiones aunque sean menos de 15,00 €.',
      ],
    },
    NO_FEE: {
      description: [
        'Únete a todos los grupos que quieras, sin límite y sin pagar gastos de gestión en cada pago. Cuantos más servicios compartes, más dinero ahorras.',
      ],
    },
    DEDICATED_SUPPORT: {
      description: [
        'Te respondemos en 12 horas laborables en lugar de 5 días. Y para cualquier duda, nuestro equipo te ayuda por teléfono.',
      ],
    },
    subDescription: '*La suscripción no se renueva sola',
    buy: 'Comprar',
  },
  Payment: {
    title: 'Método de pago',
    description:
      'Puedes usar el saldo de tu Wallet de Mivelo o una tarjeta de crédito. Aceptamos casi todas las tarjetas de las grandes redes de pago',
    purchase: 'Tu compra',
    expiryDate: 'Caduca: {{date}}',
    INSUFFICIENT_BALANCE: 'No tienes saldo suficiente en tu Wallet',
    confirm: 'Confirmar',
    unanswered: 'Aún no sabemos si el pago ha llegado. Pulsa Confirmar otra vez: solo pagas una vez.',
    cardChanged: 'Tu tarjeta guardada ha cambiado. Mírala y confirma de nuevo.',
  },
  PaymentProcess: {
    processing: 'Procesando el pago...',
    done: 'Pago realizado',
    failed: 'El pago ha fallado',
    successful: 'Pago completado',
    confirmed: '¡Compra confirmada!',
    startSharing: 'Empezar a compartir',
  },
  Purchases: {
    title: 'Compras en la Store',
    onThe: 'el {{date}}',
    noPurchase: 'Aún no has comprado nada',
  },
  Periods: {
    month: '{{duration}} mes',
    months: '{{duration}} meses',
    year: '{{duration}} año',
    years: '{{duration}} años',
    forever: 'para siempre',
  },
};
