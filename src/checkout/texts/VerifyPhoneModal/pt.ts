const texts = {
  title: 'RECEBE AVISOS',
  descriptionPhone: 'Escreve o teu número de telemóvel para receberes os avisos por SMS',
  cellphonePrefix: 'Indicativo',
  cellphonePrefixPlaceholder: 'p. ex. Portugal (+351)',
  cellphone: 'Número de telefone',
  cellphonePlaceholder: 'p. ex. 912345678',
  denyWhatsapp: 'Não quero receber mensagens de WhatsApp sobre os meus grupos na Mivelo',
  refundDescription:
    'O teu número de telefone permite-nos falar contigo diretamente se houver dúvidas sobre o teu reembolso.',
  buttonPhone: 'Continuar',
  descriptionCode:
    'Em breve vais receber um código no telefone: escreve-o aqui para concluíres a verificação',
  cellphoneCode: 'Código de confirmação',
  cellphoneCodePlaceholder: 'p. ex. 2938',
  buttonResendCode: 'Tentar de novo',
  buttonCode: 'Confirmar',
  emailNotVerifiedTitle: 'Email por verificar',
  emailNotVerifiedDescription:
    'Para receberes o SMS, verifica primeiro o teu email. Procura a mensagem que te enviámos ou pede outra.',
  emailNotVerifiedResendButton: 'Reenviar email',
  emailNotVerifiedVerifyButton: 'Tentar de novo',
};

export default texts;
