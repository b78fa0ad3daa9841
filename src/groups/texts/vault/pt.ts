import type en from './en';

export default {
  EditVaultletModal: {
    cancel: 'Cancelar',
  },
  Info: {
    CryptoStore: { unchanged: 'Não mudaste nada' },
    EditVaultletModal: { saving: 'Os teus dados de acesso ainda estão a ser guardados' },
  },
  Vaultlet: {
    PostRow: {
      title: 'Vaultlet do grupo',
      description: { admin: 'Guarda os dados de acesso', saved: 'Dados guardados' },
    },
    Key: {
      tooltip: {
        default: {
          MISSING: 'Dados de acesso por guardar',
          UNKNOWN: 'Dados de acesso por verificar',
          VALID: 'Dados de acesso confirmados',
          WRONG: 'Dados de acesso errados',
        },
        spotify: {
          MISSING: 'Falta a morada',
          UNKNOWN: 'Morada por verificar',
          VALID: 'Morada confirmada',
          WRONG: 'Morada errada',
        },
      },
    },
    Joiners: {
      rating: { TRIAL: 'À experiência', UNKNOWN: 'Por verificar', VALID: 'Confirmados', WRONG: 'Errados' },
    },
    Manager: {
      status: { title: 'Estado dos dados:' },
      banner: {
        badRating:
          'Os participantes dizem que os dados de acesso que guardaste não funcionam.\nVerifica-os e, se for preciso, atualiza-os',
      },
      button: { save: 'Atualizar dados', rate: 'Verificar dados', show: 'Mostrar', copy: 'Copiar' },
      ratings: {
        title: {
          admin: 'O que dizem os participantes',
          joiner: { rated: 'Verificações', not_rated: 'A tua verificação' },
        },
        description: {
          admin: 'Aqui vês se os dados que guardaste funcionam para os participantes',
          joiner: 'Ajuda os outros a saber se os dados de acesso do grupo estão certos!',
        },
      },
    },
    joinerInfoMessage:
      'Não podes ver a palavra-passe do admin. Só a podes usar para entrar no serviço partilhado.',
    HowModal: {
      title: 'Como funciona o Vaultlet?',
      description: 'O Vaultlet guarda os dados de acesso em segurança e permite verificar se funcionam',
      button: 'Percebi',
      instructions: {
        default: {
          not_rated: {
            title: 'Dados por verificar',
            description: 'Os participantes do grupo ainda não experimentaram os dados de acesso',
          },
          correct: {
            title: 'Dados confirmados',
            description: 'Os participantes do grupo confirmaram que os dados funcionam',
          },
          wrong: {
            title: 'Dados errados',
            description: 'Os dados guardados não permitem entrar no serviço partilhado',
          },
        },
        spotify: {
          not_rated: {
            title: 'Morada por confirmar',
            description: 'Falta a morada, ou ainda ninguém a confirmou',
          },
          correct: { title: 'Morada guardada', description: 'O admin guardou a sua morada' },
          wrong: {
            title: 'Morada errada',
            description: 'A morada guardada não é real ou não é a certa',
          },
        },
      },
    },
    LetUsKnowModal: {
      title: 'Atenção!',
      description: 'Vais ver os dados de acesso\nExperimenta-os e volta aqui para nos dizer se funcionam',
      button: 'Percebi',
    },
    RateModal: {
      title: 'Verifica os dados de acesso',
      description: 'Os dados que o admin guardou funcionam?\nEscolhe uma opção',
      button: 'Enviar',
      rating: { WRONG: 'Não funcionam', CORRECT: 'Funcionam' },
    },
    BadRatingModal: {
      title: 'Problema com os dados de acesso',
      description:
        'Os participantes tiveram problemas com os dados que guardaste no Vaultlet\n\nConfirma que estão certos',
      button: 'Continuar',
    },
    JoinerEmailModal: {
      title: 'Email para %%',
      description:
        'Diz ao admin com que email queres usar &&: vamos enviá-lo por email e guardá-lo no chat do grupo\n&&',
      button: 'Guardar o email',
      footerDescription: 'O admin vai enviar-te um link de convite pelo chat ou por email.',
      remember: 'Lembra-te:',
      footer: 'Para usar bem o plano &&, é importante que todos indiquem a mesma morada de residência.\n&&',
      footerRemember: 'Encontras a morada do admin no Vaultlet',
    },
  },
} satisfies typeof en;
