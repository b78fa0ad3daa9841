const texts = {
  annual: 'Al año',
  monthly: 'Al mes',
  created: 'Grupo creado el',
  badgeShield: {
    inside: 'Pago protegido: si el servicio no funciona, pide que te devuelvan el dinero',
    visitor: 'Solo pagas cuando el admin acepta tu solicitud, y el pago está protegido',
    calendar: 'Tendrás acceso al producto o servicio:\n&&',
  },
};

export default texts;
