import type en from './en';

export default {
  DeleteAccountModal: {
    title: '¿Eliminar tu cuenta?',
    description:
      'Si confirmas, cerraremos tu cuenta. Ya no podrás usarla ni ver sus datos.\n\n¿Quieres continuar?',
  },
  DeleteAccountModalWithMoney: {
    title: 'Te queda dinero',
    description:
      'En tu Wallet todavía hay dinero que puedes retirar. Si cierras la cuenta ahora, te cobraremos %% de gastos de gestión.',
    tooLittle: {
      title: 'Te queda dinero',
      description: 'En tu Wallet quedan %%. Es muy poco para retirarlo: si cierras la cuenta, lo perderás.',
    },
  },
  DeleteAccountValidationModal: {
    title: 'VERIFICACIÓN DE SEGURIDAD',
    description: 'Para saber que eres tú, hemos enviado un código a {{provider}}.',
    codeField: 'Escribe el código',
    codePlaceholder: 'p. ej. ABCDE',
    confirm: 'Confirmar',
    resend: 'Reenviar el código',
  },
  ModalAvatar: {
    title: 'Tu foto de perfil',
    description: 'Sube una foto nueva o quita la que tienes',
    upload: 'SUBIR',
    remove: 'QUITAR',
  },
  PasswordModal: {
    title: 'Cambiar la contraseña',
    email: 'Correo',
    loggedOut:
      'Al enviarlo también sales de tu cuenta y se pierde lo que aún no has enviado. Comprueba antes que puedes leer los correos de esta dirección.',
    button: 'Enviar el correo',
  },
  ProfileModal: {
    title: 'Completa tu perfil',
    description: 'Para continuar, añade los datos que faltan',
    name: 'Nombre',
    namePlaceholder: 'p. ej. Tomás',
    surname: 'Apellido',
    surnamePlaceholder: 'García',
    countryResidence: 'País de residencia',
    countryResidencePlaceholder: 'España',
    countryBirth: 'País de nacimiento',
    countryBirthPlaceholder: 'España',
    city: 'Ciudad',
    cityPlaceholder: 'p. ej. Madrid',
    birthday: 'Fecha de nacimiento',
    birthdayPlaceholder: 'p. ej. 17 de marzo de 1987',
    button: 'Guardar y continuar',
  },
  Error: {
    DeleteAccountModal: {
      balance: 'No hemos podido comprobar si te queda dinero en tu Wallet. Inténtalo de nuevo.',
      code: 'Algo ha fallado al enviarte el código. Inténtalo de nuevo.',
      MONEY_ON_ITS_WAY: 'Tienes dinero en camino. Podrás eliminar tu cuenta cuando haya llegado.',
      unknown: 'Se ha cortado la conexión y aún no sabemos si tu cuenta está eliminada. Inténtalo de nuevo.',
    },
  },
} satisfies typeof en;
