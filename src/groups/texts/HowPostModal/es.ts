const texts = {
  titleAdmin: '¿Y ahora qué?',
  titleJoiner: '¿Cómo funciona?',
  button: 'Entendido',
  one: {
    admin: {
      title: 'Recibe solicitudes',
      description: 'Te avisamos cada vez que alguien quiera unirse a tu grupo',
    },
    joiner: {
      title: 'Di qué relación tienes',
      description: 'Confirma qué relación tienes con quien paga la suscripción',
    },
  },
  two: {
    admin: {
      title: 'Comparte y ahorra',
      description: 'Da la bienvenida a los nuevos participantes y explícales cómo usar el servicio',
    },
    joiner: {
      title: 'Envía la solicitud',
      description: 'Pide unirte al grupo y añade un método de pago',
    },
  },
  three: {
    admin: {
      title: 'Responde a tiempo',
      description: 'Cuando aceptas una solicitud, esa persona puede pagar su cuota y entrar en el grupo',
    },
    joiner: {
      title: 'Chat privado',
      description: 'Si el admin acepta tu solicitud, entras en el grupo y puedes escribir a los demás',
    },
  },
};

export default texts;
