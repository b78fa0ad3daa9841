const texts = {
  buttonResend: 'Reenviar email',
  buttonReset: 'Guardar',
  confirmPassword: 'Confirma a palavra-passe',
  confirmPasswordPlaceholder: 'Escreve-a outra vez',
  description: 'Escreve a nova palavra-passe e guarda-a num lugar seguro',
  login: 'Ou inicia sessão',
  password: 'Nova palavra-passe',
  passwordPlaceholder: 'Pelo menos 8 caracteres',
  title: 'Muda a palavra-passe',
  email: 'O teu email atual',
};

export default texts;
