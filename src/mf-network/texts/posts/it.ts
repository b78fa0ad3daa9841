import type en from './en';

export default {
  UserPost: {
    header: 'Gruppi di {{fullName}}',
    noResult: 'Qui non ci sono gruppi aperti',
    gone: 'Questa persona non è più su Mivelo',
  },
} satisfies typeof en;
