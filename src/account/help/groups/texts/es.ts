import type en from './en';

export default {
  PostFaqs: {
    title: 'Preguntas frecuentes',
    description: 'Grupos',
    cardPayment: {
      title: '¿Pago en cuanto guardo la tarjeta?',
      description:
        'No. Solo dejamos tu tarjeta lista. Tú pagas tu primera cuota cuando el admin te haya aceptado. Las siguientes se cobran automáticamente en tu tarjeta hasta que salgas del grupo.',
    },
    adminTrust: {
      title: '¿Cómo sé si puedo fiarme del admin?',
      description:
        'Mira su perfil: muestra su fiabilidad, qué opinan otros participantes y si sus datos están verificados. Cuando estés en el grupo, también puedes preguntarle en el chat.',
    },
    multipleRequests: {
      title: 'Si pido entrar en varios grupos, ¿pago por todos?',
      description:
        'No. Una solicitud no cuesta nada. Solo pagas en los grupos que te han aceptado y en los que de verdad quieres entrar. Puedes retirar las demás solicitudes en la página de cada grupo.',
    },
    accepted: {
      title: '¿Qué pasa cuando el admin me acepta?',
      description:
        'Puedes pagar tu cuota en la página del grupo mientras haya un puesto libre. Entonces ya formas parte del grupo: los datos de acceso o la invitación están en Vaultlet o en el chat. Si aún no los ves, escribe al admin en el chat.',
    },
    loseMoney: {
      title: '¿Puedo perder mi dinero?',
      description:
        'Tu pago está protegido. Lo guardamos 25 días antes de dárselo al admin. Si el servicio no funciona y el admin no puede ayudarte, pide un reembolso dentro de ese plazo.',
    },
    paypal: {
      title: '¿Por qué no puedo pagar con PayPal?',
      description:
        'Cada pago tiene que esperar a salvo hasta que hayas tenido acceso al servicio, y las cuotas pueden renovarse solas. Eso solo podemos hacerlo con tarjeta.',
    },
    adminScam: {
      title: '¿Qué me protege de un fraude?',
      description:
        'El admin no recibe el dinero hasta pasados 25 días, y tiene que demostrar quién es antes de retirarlo. Paga siempre en Mivelo: nadie puede pedirte que pagues en otro sitio, y no podríamos devolverte el dinero. Si te pasa, avísanos.',
    },
  },
} satisfies typeof en;
