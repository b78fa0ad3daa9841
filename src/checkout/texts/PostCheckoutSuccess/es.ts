const texts = {
  FastCheckout: {
    Yes: {
      title: '¡Solicitud enviada!',
      description: 'No se ha cobrado nada. Esto es lo que viene ahora:',
      button: 'Volver al grupo',
    },
    No: {
      title: '¡Solicitud enviada!',
      description: 'Prepara tu tarjeta mientras el admin decide',
      button: 'Añadir tarjeta',
    },
  },
  listOne: 'El admin lee tu solicitud y responde',
  listTwo: 'Te avisamos enseguida',
  listThree: 'Pagas tu cuota y entras en &&',
  checkoutFinished:
    'Con la tarjeta guardada podrás pagar en cuanto te acepten, antes de que se ocupe el último puesto. Hasta entonces no se cobra nada.',
  tips: 'Conviene saber',
  tipOne: 'Un perfil completo se acepta antes.',
  tipTwo: 'Puedes retirar tu solicitud en cualquier momento antes de pagar.',
};

export default texts;
