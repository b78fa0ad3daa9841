import type en from './en';

export default {
  UserPost: {
    header: 'Grupos de {{fullName}}',
    noResult: 'Aquí no hay grupos abiertos',
  },
} satisfies typeof en;
