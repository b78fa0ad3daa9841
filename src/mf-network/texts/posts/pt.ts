import type en from './en';

export default {
  UserPost: {
    header: 'Grupos de {{fullName}}',
    noResult: 'Não há grupos abertos aqui',
  },
} satisfies typeof en;
