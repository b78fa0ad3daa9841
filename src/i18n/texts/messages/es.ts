import type en from './en';

const accountDeleted = 'Hemos eliminado tu cuenta';
const groupLeft = 'Has salido del grupo';

export default {
  Info: {
    RefundStore: {
      answered: 'Mientras tanto, tu solicitud de reembolso ya ha recibido respuesta',
    },
    VerifyIBANModal: {
      newCode: 'Te hemos enviado un nuevo código de verificación. Te llegará en breve.',
    },
    PostButton: {
      kicked: 'Ya no formas parte de este grupo. Busca otro al que unirte.',
      ownedFull: '¡Felicidades! Tu grupo está completo.',
      ownInReview:
        'Todavía estamos revisando tu grupo. Podrás invitar a otras personas en cuanto esté aprobado.',
      pending: 'El admin todavía tiene que responder a tu solicitud',
      quit: 'Saldrás de este grupo cuando caduque tu cuota. Hasta entonces puedes usar el servicio.',
      suspended: 'Este grupo no admite nuevos participantes ni pagos',
      submitted: 'Pago en curso. Recarga la página.',
    },
    PostPayment: {
      totalChanged: 'El precio ha cambiado. Míralo y confirma de nuevo.',
      cardChanged: 'Tu tarjeta guardada ha cambiado. Mírala y confirma de nuevo.',
    },
    SettingStore: {
      changeAvatar: 'Estamos subiendo tu foto de perfil',
    },
    Vaultlet: {
      PostRow: {
        onPress: {
          empty: 'El admin de este grupo aún no ha guardado los datos de acceso',
          not_authorized: 'Solo los participantes activos del grupo pueden ver los datos de acceso',
        },
      },
    },
    Withdraw: {
      sending: 'Estamos pidiendo tu retiro de %%',
      onWay: 'Tu retiro de %% va camino de tu banco. Te contamos cómo termina.',
    },
  },
  Success: {
    ClosedCountryNotice: {
      error: 'No hemos podido enviar tu solicitud. Inténtalo de nuevo.',
      success: 'Solicitud enviada',
    },
    ContactsModule: {
      accept: 'Has aceptado la invitación',
      refuse: 'Contacto o invitación eliminados',
      send: '¡Solicitud enviada!',
    },
    CryptoStore: {
      setVault: 'Datos de acceso cifrados y guardados',
    },
    DeleteAccountModal: {
      delete: accountDeleted,
      DELETING: accountDeleted,
      VERIFICATION_SENT_SMS: 'Hemos enviado un código al número {{phone}} para verificar tu identidad',
      VERIFICATION_SENT_EMAIL: 'Hemos enviado un código a {{email}} para verificar tu identidad',
    },
    PostEditTitle: {
      title: 'Nombre del grupo actualizado',
    },
    EditPostModal: {
      delete: 'Grupo suspendido',
      edit: 'Ajustes del grupo actualizados',
    },
    F4EPostBanner: {
      redeem: 'Has canjeado el crédito de la promo “Gratis para ti”',
    },
    FacebookModal: {
      connect: '¡Cuenta de Facebook vinculada!',
    },
    Faqs: {
      sendQuestion: 'Hemos enviado tu mensaje al equipo de soporte',
    },
    GoogleModal: {
      connect: '¡Cuenta de Google vinculada!',
    },
    ModalAvatar: {
      change: 'Foto de perfil actualizada',
      delete: 'Foto de perfil eliminada',
    },
    PasswordModal: {
      update: 'Hemos enviado un correo a %% para que cambies tu contraseña',
    },
    PostMembers: {
      kickJoiner: '¡Hecho! Esta persona saldrá del grupo en la fecha indicada.',
      kickUser: 'Esta persona ya no está en el grupo',
    },
    PostMoreModal: {
      cancel: 'Solicitud retirada',
      quit: groupLeft,
    },
    PostStore: {
      cancelSuspension: 'Grupo reactivado',
    },
    ProfileModal: {
      update: 'Perfil actualizado',
    },
    RefundModal: {
      ask: 'Solicitud de reembolso enviada',
    },
    RefundStore: {
      cancelRefund: 'Solicitud de reembolso cancelada',
    },
    RelationshipModal: {
      set: 'Relación actualizada',
    },
    Request: {
      accept: '¡Solicitud aceptada!',
      decline: 'Solicitud rechazada',
    },
    Touchable: {
      clipboard: 'Copiado',
    },
    Vaultlet: {
      Store: {
        sendJoinerEmailToAdmin: 'Hemos guardado el correo en el chat del grupo',
        setRating: 'Gracias, hemos guardado tu respuesta',
      },
      message: 'Puedes enviarme el enlace de invitación a && o por aquí, ¡gracias!',
    },
    VerifyEmailModal: {
      resend: 'Te hemos enviado el correo de verificación. Si no lo ves, mira en la carpeta de spam.',
    },
    VerifyPhoneModal: {
      verifyCode: '¡Número de teléfono verificado!',
    },
    VerifyIBANModal: {
      verifyCode: '¡IBAN verificado!',
    },
  },
} satisfies typeof en;
