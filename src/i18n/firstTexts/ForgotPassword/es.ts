const texts = {
  back: 'Volver',
  button: 'PEDIR INSTRUCCIONES',
  description: 'Escribe tu correo y te enviaremos los pasos para cambiar tu contraseña',
  emailPlaceholder: 'p. ej. alex@example.com',
  title: '¿Has olvidado tu contraseña?',
};

export default texts;
