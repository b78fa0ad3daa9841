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
  UnsavedModal: {
    title: 'Sair sem guardar?',
    description: 'Vais perder o que escreveste',
    button: 'Não guardar',
  },
} satisfies typeof en;
