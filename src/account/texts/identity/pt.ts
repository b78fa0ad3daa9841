import type en from './en';

export default {
  DeleteAccountModal: {
    title: 'Eliminar a tua conta?',
    description:
      'Se confirmares, fechamos a tua conta. Já não a poderás usar nem ver os seus dados.\n\nQueres continuar?',
  },
  DeleteAccountModalWithMoney: {
    title: 'Ainda tens dinheiro',
    description:
      'Na tua Carteira ainda há dinheiro que podes levantar. Se fechares a conta agora, cobramos-te %% de taxa de serviço.',
    tooLittle: {
      title: 'Ainda tens dinheiro',
      description:
        'Na tua Carteira restam %%. É muito pouco para um levantamento: se fechares a conta, perdes esse dinheiro.',
    },
  },
  DeleteAccountValidationModal: {
    title: 'VERIFICAÇÃO DE SEGURANÇA',
    description: 'Para sabermos que és tu, enviámos um código para {{provider}}.',
    codeField: 'Escreve o código',
    codePlaceholder: 'p. ex. ABCDE',
    confirm: 'Confirmar',
    resend: 'Reenviar o código',
  },
  ModalAvatar: {
    title: 'A tua foto de perfil',
    description: 'Carrega uma foto nova ou remove a que tens',
    upload: 'CARREGAR',
    remove: 'REMOVER',
  },
  PasswordModal: {
    title: 'Mudar a palavra-passe',
    email: 'Email',
    loggedOut:
      'Ao enviá-lo, sais também da tua conta e perdes o que ainda não enviaste. Confirma antes que consegues ler os emails deste endereço.',
    button: 'Enviar o email',
  },
  ProfileModal: {
    title: 'Completa o teu perfil',
    description: 'Para continuares, acrescenta os dados que faltam',
    name: 'Nome',
    namePlaceholder: 'p. ex. Tomás',
    surname: 'Apelido',
    surnamePlaceholder: 'Silva',
    countryResidence: 'País de residência',
    countryResidencePlaceholder: 'Portugal',
    countryBirth: 'País de nascimento',
    countryBirthPlaceholder: 'Portugal',
    city: 'Cidade',
    cityPlaceholder: 'p. ex. Lisboa',
    birthday: 'Data de nascimento',
    birthdayPlaceholder: 'p. ex. 17 de março de 1987',
    button: 'Guardar e continuar',
  },
  Error: {
    DeleteAccountModal: {
      balance: 'Não conseguimos ver se ainda tens dinheiro na tua Carteira. Tenta de novo.',
      code: 'Algo falhou ao enviar-te o código. Tenta de novo.',
      MONEY_ON_ITS_WAY: 'Tens dinheiro a caminho. Vais poder eliminar a tua conta quando ele chegar.',
      unknown: 'A ligação caiu e ainda não sabemos se a tua conta foi eliminada. Tenta de novo.',
    },
  },
} satisfies typeof en;
