const texts = {
  title: 'Cambia tu contraseña',
  description: 'Escribe tu correo y te enviaremos un enlace para elegir otra',
  placeholder: 'Correo electrónico',
  buttonBack: 'volver',
  buttonContinue: 'enviar correo',
  Errors: {
    email_not_valid: 'Escribe un correo válido',
  },
  Success: {
    first: 'Hemos enviado un correo a',
    second: 'para que cambies tu contraseña.',
  },
};

export default texts;
