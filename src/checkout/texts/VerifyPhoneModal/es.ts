const texts = {
  title: 'RECIBE AVISOS',
  descriptionPhone: 'Escribe tu número de móvil para recibir tus avisos por SMS',
  cellphonePrefix: 'Prefijo',
  cellphonePrefixPlaceholder: 'p. ej. España (+34)',
  cellphone: 'Número de teléfono',
  cellphonePlaceholder: 'p. ej. 612345678',
  denyWhatsapp: 'No quiero recibir mensajes de WhatsApp sobre mis grupos en Mivelo',
  refundDescription:
    'Tu número de teléfono nos permite hablar contigo directamente si hay dudas sobre tu reembolso.',
  buttonPhone: 'Continuar',
  descriptionCode:
    'En breve recibirás un código en tu teléfono: escríbelo aquí para terminar la verificación',
  cellphoneCode: 'Código de confirmación',
  cellphoneCodePlaceholder: 'p. ej. 2938',
  buttonResendCode: 'Reintentar',
  buttonCode: 'Confirmar',
  emailNotVerifiedTitle: 'Correo sin verificar',
  emailNotVerifiedDescription:
    'Para recibir el SMS, primero verifica tu correo. Busca el mensaje que te enviamos o pide uno nuevo.',
  emailNotVerifiedResendButton: 'Reenviar correo',
  emailNotVerifiedVerifyButton: 'Reintentar',
};

export default texts;
