import type en from './en';

export default {
  DialogModal: {
    cancel: 'Voltar',
    confirm: 'Confirmar',
    submit: 'OK',
  },
  HeaderClassic: {
    avatarMenu: {
      logout: 'Sair',
    },
  },
  IconName: {
    back: 'Voltar',
    close: 'Fechar',
    month: 'Mês',
    year: 'Ano',
    previousMonth: 'Mês anterior',
    nextMonth: 'Mês seguinte',
  },
  Loader: {
    generic: 'A carregar',
  },
  VersionModal: {
    button: 'Atualizar agora',
    description:
      'A app que estás a usar não está atualizada.\n\nCarrega em baixo para mudares para a versão mais recente.',
    title: 'Nova versão disponível',
    progress: 'A descarregar: {{share}}%',
    failed: 'Não conseguimos descarregar a nova versão. Verifica a ligação e tenta de novo.',
    typed: 'O que escreveste aqui perde-se com a atualização. Copia-o antes, se precisares.',
  },
  VersionNotSupported: {
    button: 'Atualizar',
    description: 'Esta versão da Mivelo já não funciona.\nAtualiza a app para continuares a partilhar.',
    title: 'Está na hora de atualizar',
  },
  find: 'Procurar',
  continue: 'Continuar',
} satisfies typeof en;
