import type en from './en';

export default {
  AccountTrust: {
    Tooltip: {
      missionsTitle: 'Missões',
      missionsDescription: 'O que tu podes fazer. Cada missão conta assim que a completas.',
      achievementsTitle: 'Conquistas',
      achievementsDescription:
        'Desbloqueiam-se sozinhas quando partilhas com regularidade e os outros gostam de partilhar contigo.',
      malusTitle: 'Penalizações',
      malusDescription: 'Tiram pontos enquanto duram.',
    },
    trustLevelTitle: 'Nível de confiança',
    trustLevelDescription:
      'O teu nível de confiança mostra aos outros se podem partilhar contigo com tranquilidade.\nSobe quando completas missões e alcanças conquistas',
    progressProfile: 'Perfil completo a {{value}}',
    progressMissions: 'Missões e conquistas: {{value}}',
    missionsTitle: 'Missões',
    missionsDescription: 'Completa-as para aumentar o teu nível de confiança',
    achievementsTitle: 'Conquistas',
    achievementsDescription: 'Alcança-as para aumentar o teu nível de confiança',
    malusTitle: 'Penalizações',
    malusDescription: 'Atenção: baixam o teu nível de confiança',
    missionDone: 'Feito',
    malusApplies: 'Aplica-se agora',
    showMore: 'Ver mais',
    showLess: 'Ver menos',
  },
  ConnectAccount: {
    requests: 'As pessoas que conheces lá e que usam a Mivelo vão receber um pedido de contacto teu',
  },
  FacebookModal: {
    title: 'Associa o teu Facebook',
    description: 'Carrega em “Confirmar” para o associar ou em “Voltar” para deixar tudo como está',
  },
  GoogleModal: {
    title: 'Associa a tua conta do Google',
    description: 'Carrega em “Confirmar” para a associar ou em “Voltar” para deixar tudo como está',
  },
  MissionCompleteModal: { title: '&&', description: 'Parabéns, completaste esta missão!', button: 'Fechar' },
  VerifyEmailModal: {
    main: {
      title: 'Vê o teu email',
      description:
        'Abre o link no email que te enviámos.\nAo confirmar o teu endereço, permites-nos enviar-te notificações e informações sobre a plataforma e os teus grupos',
    },
    email: { old: { title: 'Endereço de email atual' } },
    buttonResend: 'Reenviar email',
  },
} satisfies typeof en;
