import type en from './en';

export default {
  UserPost: {
    header: 'Grupos de {{fullName}}',
    noResult: 'Aquí no hay grupos abiertos',
    gone: 'Esta persona ya no está en Mivelo',
  },
} satisfies typeof en;
