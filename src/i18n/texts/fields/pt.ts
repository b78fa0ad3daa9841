import type en from './en';

export default {
  CardForm: {
    cardNumberTitle: 'Número do cartão',
    expDateTitle: 'Validade',
    cvcTitle: 'Código CVC',
  },
  HistoryFilter: {
    from: 'De',
    to: 'Até',
  },
  ForgotPasswordModal: {
    button: 'Enviar',
  },
  Form: {
    username: { title: 'Nome de utilizador' },
    password: { title: 'Palavra-passe', placeholder: '••••••••' },
    street: { title: 'Rua e número' },
    cap: { title: 'Código postal' },
    city: { title: 'Cidade' },
    link: { title: 'Link do convite' },
    serviceLink: { title: 'Site do serviço', placeholder: 'www.exemplo.pt' },
    email: { title: 'Email', placeholder: 'nome@exemplo.pt' },
    post: {
      title: { title: 'Nome', placeholder: 'Nome do grupo' },
      description: { title: 'Descrição', placeholder: 'Descrição do grupo' },
    },
    vaultlet: { empty: 'Faltam dados' },
  },
  GeoSuggestForm: {
    inputPlaceholder: 'Escreve uma morada',
  },
  ImagePicker: {
    title: 'Escolhe uma imagem',
    library: 'Das tuas fotos',
    camera: 'Tirar uma foto',
    cancel: 'Cancelar',
  },
  Regex: {
    address: 'Escreve uma morada válida',
    city: 'Escreve uma cidade válida',
    default: 'O formato não é válido',
    iban: 'Só pode ter letras e números',
    name: 'Não pode ter caracteres especiais',
    number: 'Tem de ser um número',
    password: 'A palavra-passe deve ter pelo menos uma minúscula, uma maiúscula e um número',
    surname: 'Não pode ter caracteres especiais',
  },
  UnsavedModal: {
    title: 'Sair sem guardar?',
    description: 'Vais perder o que escreveste',
    button: 'Não guardar',
  },
  Validation: {
    between: 'A data tem de estar entre && e &&',
    bool: 'Tens de marcar esta caixa',
    eq: 'Tem de ser igual ao campo anterior',
    incl: 'Escolhe uma das sugestões',
    max: 'Máximo de caracteres: $$',
    maxNumber: 'O valor máximo é &&',
    min: 'Mínimo de caracteres: $$',
    minNumber: 'O valor mínimo é &&',
  },
} satisfies typeof en;
