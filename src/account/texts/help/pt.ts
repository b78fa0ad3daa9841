import type en from './en';

export default {
  Faqs: {
    title: 'Perguntas frequentes',
    askForSupport: 'Não encontras resposta à tua pergunta? Escreve à equipa de suporte',
  },
  ServiceSupport: {
    tellUsMore: 'Conta-nos o que aconteceu:',
    chooseDescriptionPlaceholder: 'Escolhe uma opção',
    category: 'Tema',
    subCategory: 'Subtema',
    title: 'Escreve ao suporte',
    subject: 'Assunto',
    giveDescription: 'Resume-o numa frase.',
    message: 'Mensagem',
    giveMessage: 'Dá-nos mais pormenores.',
    Button: {
      back: 'Voltar',
      send: 'Enviar',
    },
  },
  ContactModal: {
    title: 'Escreve ao suporte',
    description:
      'Escreve à nossa equipa de suporte com todas as informações necessárias. Respondemos em 48 horas úteis.',
    type: 'Tema',
    typePlaceholder: 'Informações gerais sobre a plataforma',
    message: 'A tua mensagem',
    messagePlaceholder: 'Não consigo iniciar sessão desde ontem.\nA app diz que a palavra-passe está errada.',
    button: 'Enviar a pergunta',
  },
  FeedbackModal: {
    title: 'Dá-nos a tua opinião',
    Questions: {
      service: 'Marca a caixa se usaste $$ sem problemas',
      admin: 'Marca a caixa se falaste no chat com o admin deste grupo',
      quit: 'Explica-nos em poucas palavras porque sais do grupo',
      refund: 'Explica-nos em poucas palavras porque pedes um reembolso',
    },
    placeHolder: 'Escreve algo…',
    buttonSubmit: 'Enviar',
  },
  EndModal: {
    title: 'Obrigado!',
    description: 'Obrigado pela tua opinião!',
  },
} satisfies typeof en;
