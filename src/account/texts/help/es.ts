import type en from './en';

export default {
  Faqs: {
    title: 'Preguntas frecuentes',
    askForSupport: '¿No encuentras respuesta a tu pregunta? Escribe al equipo de soporte',
  },
  ServiceSupport: {
    tellUsMore: 'Cuéntanos qué ha pasado:',
    chooseDescriptionPlaceholder: 'Elige una opción',
    category: 'Tema',
    subCategory: 'Subtema',
    title: 'Escribe a soporte',
    subject: 'Asunto',
    giveDescription: 'Resúmelo en una frase.',
    message: 'Mensaje',
    giveMessage: 'Danos más detalles.',
    Button: {
      back: 'Volver',
      send: 'Enviar',
    },
  },
  ContactModal: {
    title: 'Escribe a soporte',
    description:
      'Escribe a nuestro equipo de soporte con toda la información necesaria. Te responderemos en 48 horas laborables.',
    type: 'Tema',
    typePlaceholder: 'Información general sobre la plataforma',
    message: 'Tu mensaje',
    messagePlaceholder: 'No puedo iniciar sesión desde ayer.\nLa app dice que la contraseña no es correcta.',
    button: 'Enviar la pregunta',
  },
  FeedbackModal: {
    title: 'Danos tu opinión',
    Questions: {
      service: 'Marca la casilla si has usado $$ sin problemas',
      admin: 'Marca la casilla si has hablado en el chat con el admin de este grupo',
      quit: 'Cuéntanos en pocas palabras por qué sales del grupo',
      refund: 'Cuéntanos en pocas palabras por qué pides un reembolso',
    },
    placeHolder: 'Escribe algo…',
    buttonSubmit: 'Enviar',
  },
  EndModal: {
    title: '¡Gracias!',
    description: '¡Gracias por darnos tu opinión!',
  },
} satisfies typeof en;
