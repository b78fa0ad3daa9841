import type en from './en';

export default {
  EditVaultletModal: {
    cancel: 'Cancelar',
  },
  Info: {
    CryptoStore: { unchanged: 'No has cambiado nada' },
    EditVaultletModal: { saving: 'Todavía se están guardando tus datos de acceso' },
  },
  Vaultlet: {
    PostRow: {
      title: 'Vaultlet del grupo',
      description: { admin: 'Guarda los datos de acceso', saved: 'Datos guardados' },
    },
    Key: {
      tooltip: {
        default: {
          MISSING: 'Datos de acceso sin guardar',
          UNKNOWN: 'Datos de acceso sin verificar',
          VALID: 'Datos de acceso confirmados',
          WRONG: 'Datos de acceso incorrectos',
        },
        spotify: {
          MISSING: 'Falta la dirección',
          UNKNOWN: 'Dirección sin verificar',
          VALID: 'Dirección confirmada',
          WRONG: 'Dirección incorrecta',
        },
      },
    },
    Joiners: {
      rating: { TRIAL: 'En prueba', UNKNOWN: 'Sin verificar', VALID: 'Confirmados', WRONG: 'Incorrectos' },
    },
    Manager: {
      status: { title: 'Estado de los datos:' },
      banner: {
        badRating:
          'Los participantes dicen que los datos de acceso que guardaste no funcionan.\nRevísalos y, si hace falta, cámbialos',
      },
      button: { save: 'Actualizar datos', rate: 'Verificar datos', show: 'Mostrar', copy: 'Copiar' },
      ratings: {
        title: {
          admin: 'Lo que dicen los participantes',
          joiner: { rated: 'Valoraciones', not_rated: 'Tu verificación' },
        },
        description: {
          admin: 'Aquí verás si a los participantes les funcionan los datos que has guardado',
          joiner: '¡Ayuda a los demás a saber si los datos de acceso del grupo son correctos!',
        },
      },
    },
    joinerInfoMessage:
      'No puedes ver la contraseña del admin. Solo puedes usarla para entrar en el servicio compartido.',
    HowModal: {
      title: '¿Cómo funciona Vaultlet?',
      description: 'Vaultlet guarda los datos de acceso de forma segura y permite comprobar si funcionan',
      button: 'Entendido',
      instructions: {
        default: {
          not_rated: {
            title: 'Datos sin verificar',
            description: 'Los participantes del grupo aún no han probado los datos de acceso',
          },
          correct: {
            title: 'Datos confirmados',
            description: 'Los participantes del grupo han confirmado que los datos funcionan',
          },
          wrong: {
            title: 'Datos incorrectos',
            description: 'Los datos guardados no permiten entrar en el servicio compartido',
          },
        },
        spotify: {
          not_rated: {
            title: 'Dirección sin confirmar',
            description: 'Falta la dirección, o nadie la ha confirmado todavía',
          },
          correct: { title: 'Dirección guardada', description: 'El admin ha guardado su dirección' },
          wrong: {
            title: 'Dirección incorrecta',
            description: 'La dirección guardada no es real o no es la correcta',
          },
        },
      },
    },
    LetUsKnowModal: {
      title: '¡Atención!',
      description: 'Vas a ver los datos de acceso\nPruébalos y vuelve aquí para decirnos si funcionan',
      button: 'Entendido',
    },
    RateModal: {
      title: 'Verifica los datos de acceso',
      description: '¿Funcionan los datos que ha guardado el admin?\nElige una opción',
      button: 'Enviar',
      rating: { WRONG: 'No funcionan', CORRECT: 'Funcionan' },
    },
    BadRatingModal: {
      title: 'Problema con los datos de acceso',
      description:
        'Los participantes han tenido problemas con los datos que guardaste en Vaultlet\n\nComprueba que sean correctos',
      button: 'Continuar',
    },
    JoinerEmailModal: {
      title: 'Correo para %%',
      description:
        'Dile al admin con qué correo quieres usar &&: se lo enviaremos por correo y lo guardaremos en el chat del grupo\n&&',
      button: 'Guardar el correo',
      footerDescription: 'El admin te enviará un enlace de invitación por el chat o por correo.',
      remember: 'Recuerda:',
      footer:
        'Para usar bien el plan &&, es importante que todos indiquen la misma dirección de residencia.\n&&',
      footerRemember: 'La dirección del admin está en Vaultlet',
    },
  },
} satisfies typeof en;
