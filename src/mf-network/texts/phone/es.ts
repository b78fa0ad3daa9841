import type en from './en';

export default {
  Create: {
    phone: {
      title: 'Verifica tu número de teléfono',
      placeholder: 'Número de teléfono',
      prefix: 'Prefijo',
      send: 'Enviar el código',
      invalid: 'No hemos podido enviarte el código. Revisa el número e inténtalo de nuevo.',
      whatsapp: 'No quiero mensajes de WhatsApp sobre mis grupos',
      description: {
        title: '¿Para qué sirve?',
        body: 'Quien se une a tu grupo te paga a ti. Por eso comprobamos que eres quien dices ser.',
      },
    },
    email: {
      title: 'Primero verifica tu correo',
      description:
        'Antes de enviarte el código necesitamos que verifiques tu correo. Busca nuestro mensaje en tu bandeja de entrada o pídenos que lo enviemos otra vez.',
      tryAgainButton: 'Ya está verificado',
      resendButton: 'Reenviar el correo',
      verificationError: 'Tu correo todavía no está verificado',
      resendError: 'No hemos podido enviar el correo. Inténtalo más tarde.',
    },
    codeValidation: {
      title: 'Escribe el código',
      phoneNumber: 'Lo hemos enviado al {{cellphone}}',
      placeholder: 'Código',
      verify: 'Verificar y crear el grupo',
      confirmed: 'El {{cellphone}} está verificado',
      resend: 'Reenviar el código',
      maxRequest: 'No hemos podido enviarte otro código. Inténtalo más tarde.',
      failed: 'No hemos podido comprobar el código. Inténtalo de nuevo.',
      invalid_code: 'El código no es correcto. Inténtalo de nuevo.',
      no_code_found: 'Este código ya no es válido. Pide otro.',
      too_many_tries: 'Demasiados intentos. Pide otro código.',
      too_many_request: 'Has pedido demasiados códigos. Espera un rato y prueba otra vez.',
      alreadyVerified: 'Este número de teléfono ya pertenece a una cuenta',
    },
  },
} satisfies typeof en;
