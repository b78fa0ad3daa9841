import type en from './en';

export default {
  CreditCard: {
    buttonAdd: 'Guardar cartão',
    buttonUpdate: 'Trocar cartão',
    buttonDelete: 'Eliminar',
    buttonCancelUpdate: 'Manter o anterior',
    description: 'Escreve os dados do novo cartão. O anterior fica até o novo estar guardado.',
    tooltip: {
      empty: 'Não tens nenhum cartão guardado',
      notDetachable: 'Pagas um grupo com este cartão: podes trocá-lo, mas não eliminá-lo',
    },
  },
  Success: {
    CreditCard: {
      remove: 'Eliminámos o teu cartão',
    },
  },
  PostCheckout: {
    title: 'De onde conheces o admin?',
    declareRelation: {
      connected: 'Confirma a tua relação com o admin deste grupo',
      not_connected: 'Escolhe a relação que tens com &&',
    },
    buttonContinue: 'Continuar',
    buttonSend: 'Enviar pedido',
    datePeriod: '&& – &&',
    price: '$$ por mês',
    priceOnce: '$$ este mês',
    priceAnnual: '$$ por ano',
    priceAnnualOnce: '$$ este ano',
    priceExperience: '$$ no total',
    Renewal: {
      monthly: 'Uma quota nova todos os meses',
      annual: 'Uma quota nova todos os anos',
    },
    tos: 'Li as regras de partilha deste serviço e vou respeitá-las',
    tosCustom: 'O fornecedor de $$ permite a partilha, e vou respeitar as suas condições',
    rules: 'Ler as regras',
  },
  PostCheckoutFooter: {
    details: 'Detalhes',
  },
  PostCheckoutSafety: {
    title: 'Estás em boas mãos',
    management: {
      start: 'Pagamentos seguros: $$',
      end: {
        true: 'pagas na Mivelo, e os dados do teu cartão ficam com o fornecedor de pagamentos',
        false: 'não pagas nada até o admin te aceitar',
      },
    },
    assurance: {
      start: 'Garantia: $$',
      end: 'se o serviço não funcionar, podes pedir um reembolso',
    },
    effort: {
      start: 'Sem compromisso: $$',
      end: 'sai do grupo quando quiseres',
    },
  },
  PostCheckoutSuccess: {
    goToPayment: 'Ir para o pagamento',
    FastCheckout: {
      Yes: {
        title: 'Pedido enviado!',
        description: 'Não foi cobrado nada. Eis o que acontece a seguir:',
        button: 'Voltar ao grupo',
      },
      No: {
        title: 'Pedido enviado!',
        description: 'Prepara o teu cartão enquanto o admin decide',
        button: 'Adicionar cartão',
      },
    },
    listOne: 'O admin lê o teu pedido e responde',
    listTwo: 'Avisamos-te logo',
    listThree: 'Pagas a tua quota e entras em &&',
    checkoutFinished:
      'Com o cartão guardado podes pagar assim que te aceitarem, antes que acabem os lugares. Até lá nada é cobrado.',
    tips: 'Bom saber',
    tipOne: 'Um perfil completo é aceite mais depressa.',
    tipTwo: 'Podes retirar o teu pedido a qualquer momento antes de pagares.',
  },
  PostCreatedSuccess: {
    title: 'O teu grupo está online!',
    description: 'Agora és admin de um grupo e podes partilhar a tua conta && com outras pessoas',
    toApprove: {
      title: 'O teu grupo está criado!',
      description: 'A nossa equipa revê primeiro &&. Os outros vão poder entrar assim que for aprovado.',
    },
    listOne: 'As pessoas encontram o teu grupo e pedem para entrar',
    listPrivate: 'Convidas tu as pessoas, porque mais ninguém encontra um grupo privado',
    listTwo: 'Recebes um aviso e escolhes quem aceitar',
    listThree: 'Pagam, e o dinheiro chega à tua Carteira',
    button: 'Ir para o grupo',
  },
  PostPayment: {
    titleCard: 'Pagamento',
    titleNoCard: 'Adiciona o teu cartão',
    payWith: 'Aceitamos',
    creditCardTitle: 'Dados do cartão',
    typeTitle: 'Pagar com',
    typeCard: 'O meu cartão guardado',
    typeChange: 'Outro cartão',
    button: 'Confirmar',
    spinner: 'O teu pagamento está a caminho…',
    buttonPay: 'Pagar &&',
    nextShares: 'As quotas seguintes são cobradas automaticamente no teu cartão até saíres do grupo',
    submitted: {
      title: 'Pagamento em curso',
      description:
        'O teu pagamento deste grupo está a ser processado. Não te será cobrado duas vezes e não precisas de esperar aqui.',
      button: 'Voltar ao grupo',
    },
    whenCharge: {
      card: {
        title: 'Agora não pagas nada',
        description:
          'Quando o admin aceitar o teu pedido, volta ao grupo e paga a tua quota. Até lá nada é cobrado.',
      },
      noCard: {
        description:
          'Agora só guardamos o teu cartão. Pagas a tua quota mais tarde, quando o admin aceitar o teu pedido.',
      },
      invited: {
        description: 'Tens um convite: podes pagar a tua quota logo a seguir.',
      },
    },
    info: 'Avisamos-te assim que o admin responder.',
  },
  RemoveCardDialog: {
    title: 'Eliminar o teu cartão?',
    description: 'Vamos eliminar o cartão %%. Vais ter de o escrever de novo antes do próximo pagamento.',
  },
  VerifyPhoneModal: {
    title: 'RECEBE AVISOS',
    descriptionPhone: 'Escreve o teu número de telemóvel para receberes os avisos por SMS',
    cellphonePrefix: 'Indicativo',
    cellphonePrefixPlaceholder: 'p. ex. Portugal (+351)',
    cellphone: 'Número de telefone',
    cellphonePlaceholder: 'p. ex. 912345678',
    denyWhatsapp: 'Não quero receber mensagens de WhatsApp sobre os meus grupos na Mivelo',
    refundDescription:
      'O teu número de telefone permite-nos falar contigo diretamente se houver dúvidas sobre o teu reembolso.',
    buttonPhone: 'Continuar',
    descriptionCode:
      'Em breve vais receber um código no telefone: escreve-o aqui para concluíres a verificação',
    cellphoneCode: 'Código de confirmação',
    cellphoneCodePlaceholder: 'p. ex. 2938',
    buttonResendCode: 'Tentar de novo',
    buttonCode: 'Confirmar',
    emailNotVerifiedTitle: 'Email por verificar',
    emailNotVerifiedDescription:
      'Para receberes o SMS, verifica primeiro o teu email. Procura a mensagem que te enviámos ou pede outra.',
    emailNotVerifiedResendButton: 'Reenviar email',
    emailNotVerifiedVerifyButton: 'Tentar de novo',
  },
} satisfies typeof en;
