const texts = {
  badgeShield: 'O teu pagamento está protegido: se o serviço não funcionar, podes pedir um reembolso',
};

export default texts;
