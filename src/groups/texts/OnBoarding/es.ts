const texts = {
  Share: {
    joinTitle: 'PARTICIPA EN UN GRUPO',
    joinDescription: 'Únete a un grupo que ya está activo',
    joinButton: 'UNIRME A UN GRUPO',
    createTitle: 'CREA TU GRUPO',
    createDescription:
      'Comparte un servicio tuyo con otras personas y recibe sus cuotas directamente en Mivelo',
    createButton: 'CREAR UN GRUPO',
  },
};

export default texts;
