const texts = {
  title: 'Muda a palavra-passe',
  description: 'Escreve o teu email e enviamos-te um link para escolheres outra',
  placeholder: 'Email',
  buttonBack: 'voltar',
  buttonContinue: 'enviar email',
  Errors: {
    email_not_valid: 'Escreve um email válido',
  },
  Success: {
    first: 'Enviámos um email para',
    second: 'para mudares a palavra-passe.',
  },
};

export default texts;
