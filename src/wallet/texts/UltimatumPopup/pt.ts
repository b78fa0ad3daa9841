const texts = {
  SEND_ULTIMATUM: {
    title: 'AVISA O ADMIN',
    description1: 'Antes de saíres deste grupo, envia um aviso ao admin',
    description2:
      'O admin vai receber um SMS ou uma mensagem de WhatsApp a explicar que precisas de ajuda com a subscrição partilhada.',
    cta: 'CONTINUAR',
  },
  WRITE_MESSAGE: {
    title: 'ESCREVE O AVISO',
    description1: 'Vamos pedir ao admin que te ajude a usar o serviço partilhado.',
    label: 'Mensagem',
    placeholder: 'mensagem...',
    cta: 'ENVIAR',
  },
  WAITING_ADMIN: {
    title: 'AVISO ENVIADO',
    description1: 'Enviámos um SMS ou uma mensagem de WhatsApp ao admin deste grupo.',
    description2: 'Espera que o admin te ajude.',
    description3: 'Importante: podes pedir um reembolso 12 horas depois de enviares este aviso',
    cta: 'PERCEBI',
  },
  ADMIN_ALERT: {
    title: 'RECEBESTE UM AVISO',
    someone: 'Um participante',
    description1: ' enviou-te um aviso no chat do teu grupo',
    label: 'Mensagem',
    cta: 'DÁ-LHE UMA AJUDA',
    key_missing_message: 'Vê no chat do grupo.',
  },
};

export default texts;
