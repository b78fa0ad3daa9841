const texts = {
  buttonResend: 'Reenviar correo',
  buttonReset: 'Guardar',
  confirmPassword: 'Confirma la contraseña',
  confirmPasswordPlaceholder: 'Escríbela otra vez',
  description: 'Escribe tu nueva contraseña y guárdala en un lugar seguro',
  login: 'O inicia sesión',
  password: 'Nueva contraseña',
  passwordPlaceholder: 'Al menos 8 caracteres',
  title: 'Cambia tu contraseña',
  email: 'Tu correo actual',
};

export default texts;
