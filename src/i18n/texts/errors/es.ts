import { failureTexts } from '@/services/failureTexts';
import type en from './en';

const stillAdmin = 'No puedes eliminar tu cuenta porque eres admin de un grupo activo o suspendido';
const stillMember = 'No puedes eliminar tu cuenta porque participas en un grupo activo o suspendido';
const accountLimited =
  'Ahora mismo no puedes hacerlo: hemos limitado tu cuenta para garantizar un uso correcto de la plataforma. Si tienes dudas, contacta con soporte.';
const { refused: somethingWrong } = failureTexts.es;
const tooManyTries = 'Demasiados intentos fallidos. Pide un código nuevo.';
const tooManyRequests = 'Demasiados intentos fallidos. Contacta con soporte para obtener un código nuevo.';
const wrongCode = 'El código de verificación no es correcto. Inténtalo de nuevo.';
const codeNotChecked = 'No hemos podido comprobar el código. Inténtalo de nuevo.';
const notWithdrawable = 'Ahora mismo no puedes retirar tu saldo';
const paidOutByItself = `${notWithdrawable}. Te enviaremos el dinero automáticamente en cuanto se pueda retirar todo.`;
const notLeft = 'No hemos podido completar tu salida del grupo. Inténtalo de nuevo.';
const groupFull = 'Este grupo está completo. Busca otro con puestos libres.';

export default {
  Error: {
    Generic: {
      SomethingWrongNew: 'Ups, algo ha salido mal. Inténtalo más tarde: {{error}}',
    },
    Server: {
      VerifiedData: 'Estos datos están verificados. Para cambiarlos, contacta con soporte.',
      MARKET_NOT_ALLOWED: 'Este grupo es para personas de otro país',
      'Invalid cellphone': 'Número de teléfono no válido',
      IsAdmin: stillAdmin,
      IsJoiner: stillMember,
      IS_ADMIN: stillAdmin,
      CREDIT_BLOCKED_AMOUNT_POSITIVE: stillAdmin,
      IS_JOINER: stillMember,
      BLOCKED_AMOUNT_POSITIVE: stillMember,
      MoneyOnWallet: 'No puedes eliminar tu cuenta porque aún tienes dinero en tu Wallet',
      "Can't change cellphone if you pass same number": 'Este ya es tu número de teléfono. Escribe otro.',
      'Cellphone already used by another user': 'Ya hay otra cuenta con este número de teléfono',
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
      invalid_code: wrongCode,
      no_code_found: 'Este código ya no es válido. Pide otro.',
    },
    CreditCard: {
      remove: 'No hemos podido eliminar tu tarjeta. Inténtalo de nuevo.',
    },
    Touchable: {
      clipboard: 'Tu dispositivo no permite copiar. Selecciona el texto y cópialo tú.',
      hidden: 'Tu dispositivo no permite copiar. Permítelo en los ajustes e inténtalo de nuevo.',
    },
    BANK_ACCOUNT_ALREADY_SAVED: 'Esta cuenta bancaria (IBAN) ya está asociada a otra persona. Usa otra.',
    CELLPHONE_NOT_SET: 'Antes de añadir tu IBAN, guarda y verifica tu número de teléfono en Perfil',
    FeatureNotSupported: 'Esta función no está disponible en tu país',
    MOVEMENT_NOT_FOUND:
      'No encontramos esta operación, así que parece que no se ha movido dinero. Mira tu historial de pagos antes de volver a intentarlo.',
    MustPayout: accountLimited,
    MigrateNetflix: {
      ONLY_ONE_SLOT:
        'Este plan solo tiene un puesto libre, pero has elegido a {{members}} participantes. Cambia de plan o quita a alguien.',
      TOO_MANY_JOINERS_SELECTED:
        'Hay más participantes que puestos. Puestos libres: {{totalSlots}}, participantes: {{members}}. Cambia de plan o quita a alguien.',
      ALREADY_PROCESSING: 'Ya estás cambiando el plan de este grupo',
      POST_NOT_FOUND: 'Este grupo no existe',
      SHARING_POST_NOT_ACTIVE: 'Este grupo no está activo. Reactívalo para cambiar de plan.',
      ALREADY_PROCESSED: 'Este grupo ya ha cambiado de plan',
      SERVICE_NOT_ALLOWED: 'Este grupo no puede cambiar de plan',
      ALREADY_ADMIN_OF_SERVICE: 'Ya tienes un grupo con el mismo servicio',
    },
    RiskManagementErrors: {
      Create: accountLimited,
      editPost: accountLimited,
      acceptRequest: accountLimited,
      writeChat: accountLimited,
    },
    AppReview: {
      rate: 'No hemos podido guardar tu valoración. Inténtalo de nuevo.',
    },
    creationForm: {
      missingPlan: 'Primero elige un plan',
    },
    ClosedCountryNotice: {
      error: 'No hemos podido enviar tu solicitud. Inténtalo de nuevo.',
      success: 'Solicitud enviada',
    },
    Post: {
      CantReceiveRequests: 'Este grupo no acepta más solicitudes por ahora. Busca otro parecido.',
      suspended: 'Este grupo está suspendido. Busca otro al que unirte.',
    },
    SocialMerge: {
      genericError: somethingWrong,
      alreadyConnected: 'Esta cuenta ya está vinculada a Mivelo. Prueba con otra.',
      wrongEmail: somethingWrong,
    },
    ContactNetwork: {
      Header: {
        serviceSelection: 'Para crear un grupo, elige un servicio',
      },
    },
    ContactsModule: {
      refuseInGroup: 'No puedes eliminar a esta persona: está en un grupo contigo',
      accept: 'No hemos podido aceptar la invitación. Inténtalo de nuevo.',
      refuse: 'No hemos podido eliminar el contacto o la invitación. Inténtalo de nuevo.',
      send: 'No hemos podido enviar la solicitud. Inténtalo de nuevo.',
    },
    CreateStore: {
      publish: {
        visibilityNotUpdatable: 'Este tipo de servicio no puede ser público',
        alreadyJoinedService: 'Ya participas en un grupo de este servicio',
        duplicateShare: 'Ya tienes un grupo de este servicio',
        serviceNotAllowed: 'Ahora mismo este servicio no se puede compartir',
        generic: 'No hemos podido crear tu grupo. Inténtalo de nuevo.',
      },
    },
    CryptoStore: {
      decryptSymmetricKey: 'No hemos podido abrir los datos de acceso guardados. Inténtalo de nuevo.',
      setVault: 'No hemos podido guardar los datos de acceso. Inténtalo de nuevo.',
    },
    DeleteAccountModal: {
      delete: 'No hemos podido eliminar tu cuenta. Inténtalo de nuevo.',
    },
    PostEditTitle: {
      title: 'No hemos podido cambiar el nombre del grupo. Inténtalo de nuevo.',
    },
    EditPostModal: {
      accepted: 'Las personas que has aceptado conservan su puesto. Elige un número más alto.',
      delete: 'No hemos podido suspender el grupo. Inténtalo de nuevo.',
      edit: 'No hemos podido cambiar los ajustes. Inténtalo de nuevo.',
    },
    F4EPostBanner: {
      redeem: 'No hemos podido canjear tu crédito promocional. Inténtalo de nuevo.',
    },
    FacebookModal: {
      connect: 'No hemos podido vincular tu cuenta de Facebook. Inténtalo de nuevo.',
    },
    Faqs: {
      sendQuestion: 'No hemos podido enviar tu mensaje a soporte. Inténtalo de nuevo.',
      sendQuestion1: 'El chat de soporte no está disponible ahora mismo',
    },
    GoogleModal: {
      connect: 'No hemos podido vincular tu cuenta de Google. Inténtalo de nuevo.',
    },
    ImageUpload: {
      size: 'La imagen que has elegido pesa más de $$',
      notImage: 'La foto tiene que ser JPEG o PNG',
      unreadable: 'esta imagen no se puede leer',
      denied: 'Mivelo no puede usar tu cámara o tus fotos. Dale permiso en los ajustes del teléfono.',
    },
    SocialMergeErrors: {
      IMPORT_LIMITER_EXCEPTION_GOOGLE:
        'Ya has actualizado tus contactos con Google hace poco. Espera unas horas y vuelve a intentarlo.',
      IMPORT_LIMITER_EXCEPTION_FACEBOOK:
        'Ya has actualizado tus contactos con Facebook hace poco. Espera unas horas y vuelve a intentarlo.',
      GOOGLE_ID_ALREADY_CONNECTED: 'Esta cuenta de Google ya está vinculada a otra cuenta de Mivelo',
      FACEBOOK_ID_ALREADY_CONNECTED: 'Esta cuenta de Facebook ya está vinculada a otra cuenta de Mivelo',
      NO_SOCIAL_CONTACTS: 'Ninguno de tus contactos está todavía en Mivelo. ¡Invítalos a registrarse!',
    },
    ModalAvatar: {
      change: 'No hemos podido cambiar la imagen. Inténtalo de nuevo.',
      delete: 'No hemos podido quitar tu foto de perfil. Inténtalo de nuevo.',
    },
    PostButton: {
      noPrice: 'Ahora mismo no podemos ver cuánto cuesta este grupo. Inténtalo más tarde.',
      payFull: groupFull,
      unknown: 'Ahora mismo no podemos abrir este grupo. Recarga la página e inténtalo de nuevo.',
      unsubscribable: 'Por ahora no es posible unirse a grupos de este servicio',
    },
    PostMembers: {
      kickJoiner: 'No hemos podido quitar al participante. Inténtalo de nuevo.',
      rememberPayment: 'No hemos podido enviar el recordatorio de pago. Inténtalo de nuevo.',
    },
    PostMoreModal: {
      cancel: 'No puedes retirar una solicitud que ya se ha aceptado',
      quit: notLeft,
    },
    PostPayment: {
      join: 'No hemos podido enviar tu solicitud al grupo. Inténtalo de nuevo.',
      pay: 'Ha habido un problema con el pago. Inténtalo de nuevo.',
      setCard: 'No hemos podido guardar tu tarjeta. Revisa los datos e inténtalo de nuevo.',
      provider: 'No podemos conectar con el proveedor de pagos. Revisa tu conexión e inténtalo de nuevo.',
      unchecked:
        'No hemos podido comprobar el precio y la tarjeta, y no has pagado nada. Inténtalo de nuevo.',
      unanswered: 'Todavía no sabemos si tu pago ha llegado. Pulsa de nuevo: no pagarás dos veces.',
      refused: '&&\nNo te hemos cobrado nada.',
      noConsent: 'Tu banco no ha recibido tu confirmación. Inténtalo de nuevo o usa otra tarjeta.',
      PAYMENT_NOT_ALLOWED: 'Ya no tienes ninguna cuota que pagar en este grupo',
      SHARING_POST_NOT_ACTIVE: 'Este grupo ya no está activo',
      SHARING_POST_FULL: groupFull,
      CARD_NOT_FOUND: 'Ya no tienes ninguna tarjeta guardada. Añade una y vuelve a pagar.',
      USER_NOT_AUTHORIZED: accountLimited,
    },
    PostStore: {
      cancelSuspension: 'No hemos podido reactivar el grupo. Inténtalo de nuevo.',
    },
    ProfileModal: {
      update: 'No hemos podido actualizar tu perfil. Inténtalo de nuevo.',
      NameEqualToSurname: 'El nombre y el apellido no pueden ser iguales',
      InvalidName: 'Revisa el nombre: de 2 a 30 letras, sin caracteres especiales',
      InvalidSurname: 'Revisa el apellido: de 2 a 30 letras, sin caracteres especiales',
      EmailAlreadyUsed: 'Este correo ya pertenece a otra cuenta',
      InvalidEmail: 'Este correo no es válido',
    },
    Receipt: {
      open: 'No hemos podido abrir el recibo. Inténtalo de nuevo.',
    },
    Refund: {
      sendUltimatum: 'Error, inténtalo más tarde.',
    },
    RefundModal: {
      ask: 'No hemos podido enviar tu solicitud de reembolso. Inténtalo de nuevo.',
    },
    RefundStore: {
      cancelRefund: 'No hemos podido cancelar tu solicitud de reembolso. Inténtalo de nuevo.',
    },
    RelationshipModal: {
      set: 'Esta relación no coincide con la de los grupos que ya compartes con esta persona',
    },
    Request: {
      accept: 'No es posible aceptar: puede que el grupo ya esté completo',
      SHARING_POST_NOT_ACTIVE: 'Este grupo ya no está activo',
      USER_NOT_AUTHORIZED: accountLimited,
      decline: 'No hemos podido rechazar la solicitud. Inténtalo de nuevo.',
      invalid: 'Esta solicitud ya no es válida',
    },
    ServiceForm: {
      missingCover: 'Añade una imagen de portada para crear tu grupo',
      uploadCover: 'No hemos podido subir la imagen de portada. Inténtalo de nuevo.',
    },
    SharePostModal: {
      invite: 'No hemos podido enviar la invitación. Inténtalo de nuevo.',
    },
    Vaultlet: {
      Store: {
        notInChat: 'Hemos enviado tu correo al admin. Mira en el chat si también ha llegado allí.',
        sendJoinerEmailToAdmin: 'No hemos podido guardar el correo. Inténtalo de nuevo.',
        setRating: 'No hemos podido verificar los datos de acceso. Inténtalo de nuevo.',
      },
    },
    VerifyEmailModal: {
      resend: 'No hemos podido enviarte el correo de verificación. Inténtalo de nuevo.',
    },
    VerifyPhoneModal: {
      emailNotVerified: 'Tu correo no está verificado',
      verify: 'No hemos podido enviarte el código. Revisa el número e inténtalo de nuevo.',
      invalidCellphone: 'Número de teléfono no válido',
      verifyCode: codeNotChecked,
      alreadyVerified: 'Este número de teléfono ya está registrado',
      invalid_code: wrongCode,
      tooManyTries: tooManyTries,
      tooManyRequest: tooManyRequests,
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
    },
    VerifyIBANModal: {
      verifyCode: codeNotChecked,
      newCode: 'No hemos podido enviarte un código nuevo. Inténtalo de nuevo.',
      invalid_code: wrongCode,
      too_many_tries: tooManyTries,
      too_many_request: 'Demasiados intentos fallidos. Contacta con soporte para obtener un código nuevo.',
      alreadyVerified: 'Este IBAN ya está verificado',
    },
    WithdrawForm: {
      insufficentFunds: 'No tienes saldo suficiente para retirar dinero',
      disabled: {
        A: paidOutByItself,
        B: `${notWithdrawable}. Podrás pedir la transferencia cuando se pueda retirar todo.`,
        unknown: notWithdrawable,
        J: 'Ya has pedido la transferencia del dinero de tu Wallet. Nuestro equipo la gestionará en unos días.',
      },
    },
    VerifyFeedbackModal: {
      verify: 'No hemos podido enviar tu opinión. Inténtalo de nuevo.',
    },
  },
} satisfies typeof en;
