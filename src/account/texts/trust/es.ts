import type en from './en';

export default {
  AccountTrust: {
    Tooltip: {
      missionsTitle: 'Misiones',
      missionsDescription: 'Lo que puedes hacer por tu cuenta. Cada misión suma en cuanto la completas.',
      achievementsTitle: 'Logros',
      achievementsDescription:
        'Llegan solos cuando compartes con regularidad y los demás están contentos contigo.',
      malusTitle: 'Penalizaciones',
      malusDescription: 'Restan puntos mientras duran.',
    },
    trustLevelTitle: 'Nivel de fiabilidad',
    trustLevelDescription:
      'Tu nivel de fiabilidad muestra a los demás si pueden compartir contigo con confianza.\nSube cuando completas misiones y consigues logros',
    progressProfile: 'Perfil completo al {{value}}',
    progressMissions: 'Misiones y logros: {{value}}',
    missionsTitle: 'Misiones',
    missionsDescription: 'Complétalas para subir tu nivel de fiabilidad',
    achievementsTitle: 'Logros',
    achievementsDescription: 'Consíguelos para subir tu nivel de fiabilidad',
    malusTitle: 'Penalizaciones',
    malusDescription: 'Cuidado: bajan tu nivel de fiabilidad',
    missionDone: 'Hecho',
    malusApplies: 'Se aplica ahora',
    showMore: 'Ver más',
    showLess: 'Ver menos',
  },
  ConnectAccount: {
    requests: 'Las personas que conoces allí y que usan Mivelo recibirán una solicitud de contacto tuya',
  },
  FacebookModal: {
    title: 'Vincula tu Facebook',
    description: 'Pulsa “Confirmar” para vincularlo o “Volver” para dejarlo como está',
  },
  GoogleModal: {
    title: 'Vincula tu cuenta de Google',
    description: 'Pulsa “Confirmar” para vincularla o “Volver” para dejarla como está',
  },
  MissionCompleteModal: {
    title: '&&',
    description: '¡Felicidades, has completado esta misión!',
    button: 'Cerrar',
  },
  VerifyEmailModal: {
    main: {
      title: 'Mira tu correo',
      description:
        'Abre el enlace del correo que te hemos enviado.\nAl confirmar tu dirección nos permites enviarte avisos e información sobre la plataforma y tus grupos',
    },
    email: { old: { title: 'Dirección de correo actual' } },
    buttonResend: 'Reenviar correo',
  },
} satisfies typeof en;
