const texts = {
  badgeShield: 'Tu pago está protegido: si el servicio no funciona, puedes pedir un reembolso',
};

export default texts;
