import type en from './en';

export default {
  UserPost: {
    header: 'Grupos de {{fullName}}',
    noResult: 'Não há grupos abertos aqui',
    gone: 'Esta pessoa já não está na Mivelo',
  },
} satisfies typeof en;
