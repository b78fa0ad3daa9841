const texts = {
  annual: 'Al año',
  monthly: 'Al mes',
  badgeShield: {
    inside: 'Pago protegido: si el servicio no funciona, pide que te devuelvan el dinero',
    visitor: 'Solo pagas cuando el admin acepta tu solicitud, y el pago está protegido',
  },
};

export default texts;
