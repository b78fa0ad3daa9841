/*
 * Spanish texts for the user's own groups, with their lists, cards and labels. The keys are
 * checked against the English object when compiling.
 */
import type en from './en';

/**
 * Values agree in gender with what they describe: `automatic` is "Automática" because of
 * "Renovación", while `public` and `private` are masculine like "grupo". `leaving`, `willClose`
 * and `closed` end in "el" and need a date after them.
 */
export default {
  NavBar: {
    items: {
      groups: 'Grupos',
    },
  },
  Group: {
    pending: {
      title: 'Pendientes',
      noResult: 'No has enviado ninguna solicitud',
    },
    joined: {
      title: 'Participo',
      noResult: 'No participas en ningún grupo',
    },
    created: {
      title: 'Creados',
      noResult: 'No has creado ningún grupo',
    },
  },
  GroupCard: {
    unnamed: 'Grupo',
    monthly: 'AL MES',
    earning: 'RECIBIRÁS AL MES',
    earning_annual: 'RECIBIRÁS AL AÑO',
    renewal: 'Renovación',
    automatic: 'Automática',
    manual: 'Manual',
    status: 'Estado',
    status_participating: 'Participas',
    status_leaving: 'Saldrás pronto',
    status_closing: 'El grupo se cierra',
    status_pending: 'Solicitud pendiente',
    status_active: 'Grupo activo',
    status_verify: 'Verificando el grupo',
    status_closed: 'Grupo cerrado',
    nextRenewal: 'Próxima renovación',
    leaving: 'Saldrás el',
    joiners: 'Participantes',
    joinersDescription: 'de',
    visibility: 'Visibilidad',
    public: 'Público',
    private: 'Privado',
    willClose: 'Se cerrará el',
    closed: 'Se cerró el',
  },
  PostCard: {
    Label: {
      accepted: 'Solicitud aceptada',
      full: 'Completo',
      pendingPayment: 'Pago pendiente',
    },
  },
} satisfies typeof en;
