/*
 * Spanish texts for the sign-in popup and the preview of a sharing group. `satisfies` compares
 * them with the English object, so a missing or an additional key stops compilation. It doesn't
 * look inside the strings, so placeholders and tags have to be kept by hand.
 */
import type en from './en';

/**
 * The first step of `HowWork` quotes the button label “Unirme al grupo”, which is the value of
 * `SharingPreviewPanel.join`, so both must change together. The popup has its own `join`,
 * "Entrar", which is independent. `{{ serviceName }}`, `{{ slots }}` and the other names in braces
 * must stay in English, because a translated name would no longer match the value passed for it.
 * The refund period of 25 days is written into the sentence, so a new period means an edit in each
 * language.
 */
export default {
  'sing-in': 'Entrar',
  'sing-up': 'Registrarse',
  RegisterOrLoginPopup: {
    title: '',
    'title_/sharings/pending': 'Gestiona tus grupos',
    'title_/social': 'Gestiona tus contactos',
    description: '',
    'description_/sharings/pending': 'Aquí puedes gestionar los grupos que compartes.',
    'description_/social': 'Aquí puedes gestionar tus contactos.',
    description2: 'Regístrate o inicia sesión para continuar.',
    register: 'Registrarse',
    login: '¿Ya tienes una cuenta?',
    join: 'Entrar',
  },
  SharingPreviewPanel: {
    caption: 'Comparte el coste de',
    close: 'Cerrar',
    frequency: 'Suscripción:',
    frequency_monthly: 'Suscripción mensual:',
    frequency_annual: 'Suscripción anual:',
    join: 'Unirme al grupo',
    priceDetails: '',
    priceDetails_monthly: 'Pagarás {{price}} al mes por acceder a {{title}}.',
    priceDetails_annual: 'Pagarás {{price}} al año por acceder a {{title}}.',
    priceDetailsMessage: 'Sin permanencia: puedes salir del grupo cuando quieras.',
    admin: 'Admin',
    'admin-activity-last-access-title': 'Último acceso:',
    'admin-info-trust': 'Fiabilidad: <2>{{trust}}%</2>',
    'admin-info-email': 'Correo verificado',
    'admin-info-cellphone': 'Número de teléfono verificado',
    'admin-info-document': 'Documento verificado',
    yes: 'Sí',
    no: 'No',
    joiners: 'Participantes:',
    'action-how': 'Cómo funciona compartir',
    'action-info': 'Información sobre {{ serviceName }}',
    'action-admin': 'Con quién vas a compartir',
    'other-questions': '¿Tienes más preguntas?',
    HowWork: {
      title: 'Cómo funciona compartir',
      item: {
        0: {
          title: '¡Unirse es fácil!',
          description:
            'Pulsa “Unirme al grupo”, aquí abajo, y regístrate. Envía tu solicitud y paga tu cuota de {{ price }}',
        },
        1: {
          title: 'Qué consigues al participar',
          description: 'Cuando hayas pagado tu cuota, tendrás acceso a <2>{{ serviceName }}</2>.',
          description_vaultlet:
            'Cuando hayas pagado tu cuota, tendrás acceso a <2>{{ serviceName }}</2>. Encontrarás los datos de acceso en el chat del grupo o a salvo en nuestro Vaultlet.',
        },
        2: {
          title: 'Más información',
          description1: 'No hay permanencia: puedes salir del grupo cuando quieras.',
          description2:
            'Si tienes algún problema, puedes pedir el reembolso de tu cuota en los 25 días siguientes al pago.',
        },
      },
    },
    InfoService: {
      title: 'Información sobre {{ serviceName }}',
      item: {
        0: { title: 'Se puede compartir entre', li: '{{ slots }} personas' },
        1: { title: 'Importe total', li: '{{ price }} por persona' },
        2: { title: 'Página web' },
      },
    },
  },
} satisfies typeof en;
