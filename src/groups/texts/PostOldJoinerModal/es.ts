const texts = {
  title: '¡Qué bien verte de nuevo!',
  description: {
    body: 'Ya has participado en este grupo.\n\n&&',
    footer: 'Para volver, envía una nueva solicitud al admin. Solo pagas cuando la acepte.',
  },
  button: 'Volver a unirse',
};

export default texts;
