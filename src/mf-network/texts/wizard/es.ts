import type en from './en';

export default {
  Create: {
    group: 'Crear un grupo',
    created: 'Grupo creado',
    continue: 'Continuar',
    confirm: 'Confirmar',
    save: 'Guardar',
    skip: 'Omitir',
    cancel: 'Cancelar',
    back: 'Volver',
    createGroup: 'Crear el grupo',
    groupCreated: '¡Tu grupo está abierto!',
    customCreated: '¡Tu grupo está creado!',
    customChecked: 'Revisamos cada grupo personalizado antes de que otros puedan unirse.',
    visibilityNotUpdatable: 'Este servicio no se puede compartir en un grupo público',
    free4ever:
      'Gratis para ti: el grupo te da {{money}} al mes y, cuando lleve 30 días completo, pagamos nosotros tu cuota por tiempo limitado',
    free4ever_annual:
      'Gratis para ti: el grupo te da {{money}} al año y, cuando lleve 30 días completo, pagamos nosotros tu cuota por tiempo limitado',
    custom: {
      title: 'Grupo personalizado',
    },
    plan: {
      title: '¿Qué plan compartes?',
      MONTHLY: 'Se paga cada mes',
      ANNUAL: 'Se paga cada año',
      maxUser_one: 'Una persona más',
      maxUser_other: 'Hasta {{count}} personas más',
      month: 'mes',
      year: 'año',
    },
    information: {
      title: 'Cuéntanos de tu grupo',
      titleInput: 'Nombre del grupo',
      description: '¿Qué compartes y cómo?',
      category: {
        placeholder: 'Categoría',
        input: {
          entertainment: 'Entretenimiento',
          teamwork: 'Trabajo en equipo',
          software: 'Software',
          gaming: 'Videojuegos',
        },
      },
    },
    customPlan: {
      title: '¿Cuánto cuesta toda la suscripción?',
      amount: 'Precio de toda la suscripción',
      monthly: 'Al mes',
      annual: 'Al año',
      Error: {
        price: 'El precio no puede superar {{money}}',
      },
      description: {
        title: '¿Cómo se paga?',
        body: 'Cada mes. El precio de una suscripción anual se divide en 12 partes.',
      },
    },
    slot: {
      title: '¿Cuántos puestos ofreces?',
      receive: 'Recibes',
      fewer: 'Un puesto menos',
      more: 'Un puesto más',
      suggestion: {
        title: 'Un consejo',
        devices: 'Mira cuántos dispositivos pueden usar {{name}} al mismo tiempo.',
        body_one:
          '{{name}} tiene sitio para una persona más. Mira cuántos dispositivos lo pueden usar al mismo tiempo.',
        body_other:
          '{{name}} tiene sitio para {{count}} personas más. Mira cuántos dispositivos lo pueden usar al mismo tiempo.',
      },
    },
    relation: {
      title: '¿Para quién es el grupo?',
      input: {
        placeholder: 'Relación',
        friend: 'Amigos',
        family: 'Familia',
        colleague: 'Colegas de trabajo',
        household: 'Quienes viven conmigo',
      },
      description: {
        title: '¿Por qué lo preguntamos?',
        body: 'Muchos servicios solo se pueden compartir con ciertas personas. Quien pide unirse dice de qué te conoce.',
      },
    },
    visibility: {
      title: '¿Quién puede encontrar tu grupo?',
      private: 'Privado',
      public: 'Público',
      info: 'Puedes cambiarlo más tarde',
      description: {
        title: '¿Qué diferencia hay?',
        body: 'Cualquiera puede encontrar un grupo público en Mivelo. A uno privado solo se une quien tú invitas.',
      },
    },
    validation: {
      recap: {
        title: 'En resumen',
        body1_one: 'Compartes con otra persona',
        body1_other: 'Compartes con otras {{count}} personas',
        body2: 'Recibes {{money}} al mes',
        body2_annual: 'Recibes {{money}} al año',
      },
      rules: {
        title: 'Reglas del grupo',
        body1_one: 'Además de ti cabe una persona',
        body1_other: 'Además de ti caben {{count}} personas',
        body2: {
          family: 'Es para tu familia',
          roommate: 'Es para quienes viven contigo',
          friend: 'Es para tus amigos',
          teammate: 'Es para tus colegas de trabajo',
        },
      },
      request: 'Personas que invitas',
      auto: 'Se aceptan automáticamente',
      manual: 'Las acepto yo',
      confirm: 'He leído los términos de servicio de {{name}} y los voy a cumplir',
    },
    message: {
      title: 'Escribe el primer mensaje',
      body: 'Da la bienvenida a quienes se unan y cuenta cómo funciona el grupo.',
      input: 'Tu mensaje',
      send: 'Enviar',
      later: 'Más tarde',
      error: 'No hemos podido enviar tu mensaje. Inténtalo de nuevo.',
      look: 'Ver el chat',
      unanswered:
        'No sabemos si tu mensaje ha llegado. Mira en el chat del grupo antes de enviarlo otra vez.',
    },
    upload: {
      title: 'Elige la portada',
      body: 'Una imagen que muestre lo que compartes',
      image: 'Subir una imagen',
      body2: 'O elige una de estas',
      picture: 'Imagen {{number}}',
      library: 'De tus fotos',
      camera: 'Hacer una foto',
      failed: 'No hemos podido usar esta imagen. Prueba con otra.',
      size: 'Esta imagen es demasiado grande. Prueba con otra.',
      notImage: 'Solo valen imágenes JPEG o PNG. Prueba con otra.',
      denied: 'Mivelo no puede usar la cámara ni las fotos. Permítelo en los ajustes del teléfono.',
      sure: '¿Usar esta imagen?',
    },
    customUpload: {
      title: 'Personaliza el grupo',
      change: 'Cambiar la imagen',
      error: 'No hemos podido guardarlo. Inténtalo de nuevo.',
      cover: {
        label: 'Imagen de portada',
        placeholder: 'Elige una imagen',
      },
      description: {
        label: 'Descripción',
        placeholder: '¿Qué compartes y cómo?',
      },
    },
    finish: {
      title: 'Ya puedes compartir {{name}} con otras personas',
      toApprove: 'Estamos revisando {{name}}. Cuando esté aprobado:',
      notification: 'Acepta o rechaza las solicitudes para unirse',
      message: 'Habla con los participantes en el chat',
      renewal: 'Mira quién ha pagado y pide las renovaciones',
      goGroup: 'Ir al grupo',
    },
    publish: {
      error: 'No hemos podido crear tu grupo. Inténtalo de nuevo.',
      allSlots: 'Tienes los meses gratis si ofreces los {{count}} puestos. Pulsa otra vez para hacerlo.',
      DUPLICATE_SHARE: 'Ya compartes este servicio en un grupo tuyo',
      USER_NOT_AUTHORIZED: 'Ahora mismo no puedes crear grupos. Contacta con soporte.',
      SERVICE_NOT_ALLOWED: 'Ahora mismo este servicio no se puede compartir',
      INVALID_TITLE: 'Dale otro nombre al grupo',
      INVALID_DESCRIPTION: 'Cambia la descripción del grupo',
      INVALID_PRICE: 'Revisa el precio',
    },
  },
} satisfies typeof en;
