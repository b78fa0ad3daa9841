const texts = {
  SEND_ULTIMATUM: {
    title: 'AVISA AL ADMIN',
    description1: 'Antes de dejar este grupo, envía un aviso a su admin',
    description2:
      'El admin recibirá un SMS o un WhatsApp que le explica que necesitas ayuda con la suscripción compartida.',
    cta: 'AVANZAR',
  },
  WRITE_MESSAGE: {
    title: 'ESCRIBE EL AVISO',
    description1: 'Pediremos al admin que te ayude a usar el servicio compartido.',
    label: 'Mensaje',
    placeholder: 'mensaje...',
    cta: 'ENVIAR',
  },
  WAITING_ADMIN: {
    title: 'AVISO ENVIADO',
    description1: 'Hemos enviado un SMS o un WhatsApp al admin de este grupo.',
    description2: 'Espera a que el admin te ayude.',
    description3: 'Importante: puedes pedir un reembolso 12 horas después de enviar este aviso',
    cta: 'ENTENDIDO',
  },
  ADMIN_ALERT: {
    title: 'HAS RECIBIDO UN AVISO',
    someone: 'Un participante',
    description1: ' te ha enviado un aviso en el chat de tu grupo',
    label: 'Mensaje',
    cta: 'ÉCHALE UNA MANO',
    key_missing_message: 'Mira en el chat del grupo.',
  },
};

export default texts;
