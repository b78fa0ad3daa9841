import type en from './en';

export default {
  Create: {
    phone: {
      title: 'Verifica o teu número de telefone',
      placeholder: 'Número de telefone',
      prefix: 'Indicativo',
      send: 'Enviar o código',
      invalid: 'Não conseguimos enviar-te o código. Verifica o número e tenta de novo.',
      whatsapp: 'Não quero mensagens de WhatsApp sobre os meus grupos',
      description: {
        title: 'Para que serve?',
        body: 'Quem entra no teu grupo paga-te a ti. Por isso confirmamos que és quem dizes ser.',
      },
    },
    email: {
      title: 'Primeiro verifica o teu email',
      description:
        'Antes de te enviarmos o código, tens de verificar o teu email. Procura a nossa mensagem na caixa de entrada ou pede-nos para a enviar de novo.',
      tryAgainButton: 'Já está verificado',
      resendButton: 'Reenviar o email',
      verificationError: 'O teu email ainda não está verificado',
      resendError: 'Não conseguimos enviar o email. Tenta mais tarde.',
    },
    codeValidation: {
      title: 'Escreve o código',
      phoneNumber: 'Enviámo-lo para o {{cellphone}}',
      placeholder: 'Código',
      verify: 'Verificar e criar o grupo',
      confirmed: 'O {{cellphone}} está verificado',
      resend: 'Reenviar o código',
      maxRequest: 'Não conseguimos enviar-te outro código. Tenta mais tarde.',
      failed: 'Não conseguimos verificar o código. Tenta de novo.',
      invalid_code: 'O código está errado. Tenta de novo.',
      no_code_found: 'Este código já não é válido. Pede outro.',
      too_many_tries: 'Demasiadas tentativas. Pede outro código.',
      too_many_request: 'Pediste demasiados códigos. Espera um pouco e tenta de novo.',
      alreadyVerified: 'Este número de telefone já pertence a uma conta',
    },
  },
} satisfies typeof en;
