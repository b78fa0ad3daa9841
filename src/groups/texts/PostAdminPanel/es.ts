const texts = {
  info: 'Sobre el admin',
  activity: 'Actividad del admin',
  admin: 'Admin: &&',
  badge: 'Admin',
  badgeBoyDescription: '¡Ya hay && personas que comparten && en Mivelo!',
  email: 'Correo verificado',
  cellphone: 'Teléfono verificado',
  document: 'Documento verificado',
  cellphoneMissing: 'Teléfono sin verificar',
  documentMissing: 'Documento sin verificar',
  trust: 'Fiabilidad:',
  trustTooltipTitle: 'Fiabilidad',
  trustTooltipDescription:
    'El nivel de fiabilidad indica cuánto puedes confiar en el admin de este grupo.\n\nSube cuando una persona verifica sus datos y se porta bien en Mivelo.',
  editRating: 'Cambiar tu valoración',
  postCreated: {
    key: 'Grupos activos:',
    single: '&& grupo',
    multiple: '&& grupos',
  },
  postCreatedFirstPerson: {
    single: '&& grupo',
    multiple: '&& grupos',
  },
  lastSession: {
    key: 'Último acceso:',
    online: 'En línea',
    minutesAgo: 'Hace unos minutos',
    today: 'Hoy',
    lastDays: 'Hace unos días',
    last30Days: 'Hace unas semanas',
    offline: 'Hace unos meses',
  },
  chatResponseTime: {
    key: 'Responde:',
    noValue: 'No disponible',
    minute: 'En menos de 1 minuto',
    '15minutes': 'En 15 minutos',
    '30minutes': 'En 30 minutos',
    hour: 'En 1 hora',
    '6Hours': 'En unas horas',
    day: 'En 1 día',
    '7day': 'En unos días',
    sleep: 'En más de 7 días',
  },
};

export default texts;
