const texts = {
  title: 'Cómo funcionan los reembolsos',
  subtitle: 'Puedes pedir un reembolso en los 25 días siguientes al pago',
  description:
    'Si se acepta tu solicitud, lo que has pagado vuelve a tu método de pago y los costes de transacción vuelven como cupón para tu próximo pago.',
  seeMore: 'Saber más',
  button: {
    post: 'Volver',
    refunds: 'Continuar',
  },
  step: {
    '0': {
      title: 'Pago de la cuota',
      description: 'Reembolso total: $$\nCostes de transacción como cupón: $$',
    },
    '2': {
      title: 'Después de 25 días',
      description: 'La cuota ya no se puede reembolsar',
    },
  },
};

export default texts;
