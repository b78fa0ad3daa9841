import { failureTexts } from '@/services/failureTexts';
import type en from './en';

const stillAdmin = 'Não podes eliminar a tua conta porque és admin de um grupo ativo ou suspenso';
const stillMember = 'Não podes eliminar a tua conta porque participas num grupo ativo ou suspenso';
const accountLimited =
  'De momento não podes fazer isto: limitámos a tua conta para garantir o uso correto da plataforma. Se tiveres dúvidas, contacta o suporte.';
const { refused: somethingWrong } = failureTexts.pt;
const tooManyTries = 'Demasiadas tentativas falhadas. Pede um novo código.';
const tooManyRequests = 'Demasiadas tentativas falhadas. Contacta o suporte para receberes um novo código.';
const wrongCode = 'O código de verificação não está correto. Tenta de novo.';
const codeNotChecked = 'Não conseguimos verificar o código. Tenta de novo.';
const notWithdrawable = 'De momento não podes levantar o teu saldo';
const paidOutByItself = `${notWithdrawable}. Enviamos-te o dinheiro automaticamente assim que for possível levantá-lo todo.`;
const notLeft = 'Não conseguimos concluir a tua saída do grupo. Tenta de novo.';
const groupFull = 'Este grupo está completo. Procura outro com lugares livres.';

export default {
  Error: {
    Generic: {
      SomethingWrongNew: 'Ups, algo correu mal. Tenta mais tarde: {{error}}',
    },
    Server: {
      VerifiedData: 'Estes dados estão verificados. Para os mudares, contacta o suporte.',
      MARKET_NOT_ALLOWED: 'Este grupo é para pessoas de outro país',
      'Invalid cellphone': 'Número de telefone inválido',
      IsAdmin: stillAdmin,
      IsJoiner: stillMember,
      IS_ADMIN: stillAdmin,
      CREDIT_BLOCKED_AMOUNT_POSITIVE: stillAdmin,
      IS_JOINER: stillMember,
      BLOCKED_AMOUNT_POSITIVE: stillMember,
      MoneyOnWallet: 'Não podes eliminar a tua conta porque ainda tens dinheiro na Carteira',
      "Can't change cellphone if you pass same number": 'Este já é o teu número de telefone. Escreve outro.',
      'Cellphone already used by another user': 'Este número de telefone já é usado por outra conta',
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
      invalid_code: wrongCode,
      no_code_found: 'Este código já não é válido. Pede outro.',
    },
    CreditCard: {
      remove: 'Não conseguimos eliminar o teu cartão. Tenta de novo.',
    },
    Touchable: {
      clipboard: 'O teu dispositivo não permite copiar. Seleciona o texto e copia-o tu.',
      hidden: 'O teu dispositivo não permite copiar. Permite-o nas definições e tenta de novo.',
    },
    CELLPHONE_NOT_SET: 'Antes de adicionares o IBAN, guarda e verifica o teu número de telefone no Perfil',
    FeatureNotSupported: 'Esta função não está disponível no teu país',
    MOVEMENT_NOT_FOUND:
      'Não encontramos esta operação, por isso parece que nenhum dinheiro saiu. Vê o histórico de pagamentos antes de tentares de novo.',
    MustPayout: accountLimited,
    MigrateNetflix: {
      ONLY_ONE_SLOT:
        'Este plano só tem um lugar livre, mas escolheste {{members}} participantes. Muda de plano ou retira alguém.',
      TOO_MANY_JOINERS_SELECTED:
        'Há mais participantes do que lugares. Lugares livres: {{totalSlots}}, participantes: {{members}}. Muda de plano ou retira alguém.',
      ALREADY_PROCESSING: 'Já estás a mudar o plano deste grupo',
      POST_NOT_FOUND: 'Este grupo não existe',
      SHARING_POST_NOT_ACTIVE: 'Este grupo não está ativo. Reativa-o para mudares de plano.',
      ALREADY_PROCESSED: 'Este grupo já mudou de plano',
      SERVICE_NOT_ALLOWED: 'Este grupo não pode mudar de plano',
      ALREADY_ADMIN_OF_SERVICE: 'Já tens um grupo com o mesmo serviço',
    },
    RiskManagementErrors: {
      Create: accountLimited,
      editPost: accountLimited,
      acceptRequest: accountLimited,
      writeChat: accountLimited,
    },
    AppReview: {
      rate: 'Não conseguimos guardar a tua avaliação. Tenta de novo.',
    },
    creationForm: {
      missingPlan: 'Escolhe primeiro um plano',
    },
    ClosedCountryNotice: {
      error: 'Não conseguimos enviar o teu pedido. Tenta de novo.',
      success: 'Pedido enviado',
    },
    Post: {
      CantReceiveRequests: 'De momento este grupo não aceita mais pedidos. Procura outro parecido.',
      suspended: 'Este grupo está suspenso. Procura outro para entrares.',
    },
    SocialMerge: {
      genericError: somethingWrong,
      alreadyConnected: 'Esta conta já está associada à Mivelo. Experimenta outra.',
      wrongEmail: somethingWrong,
    },
    ContactNetwork: {
      Header: {
        serviceSelection: 'Para criares um grupo, escolhe um serviço',
      },
    },
    ContactsModule: {
      refuseInGroup: 'Não podes remover esta pessoa: está num grupo contigo',
      accept: 'Não conseguimos aceitar o convite. Tenta de novo.',
      refuse: 'Não conseguimos remover o contacto ou o convite. Tenta de novo.',
      send: 'Não conseguimos enviar o pedido. Tenta de novo.',
    },
    CreateStore: {
      publish: {
        visibilityNotUpdatable: 'Este tipo de serviço não pode ser público',
        alreadyJoinedService: 'Já participas num grupo deste serviço',
        duplicateShare: 'Já tens um grupo deste serviço',
        serviceNotAllowed: 'De momento este serviço não pode ser partilhado',
        generic: 'Não conseguimos criar o teu grupo. Tenta de novo.',
      },
    },
    CryptoStore: {
      decryptSymmetricKey: 'Não conseguimos abrir os dados de acesso guardados. Tenta de novo.',
      setVault: 'Não conseguimos guardar os dados de acesso. Tenta de novo.',
    },
    DeleteAccountModal: {
      delete: 'Não conseguimos eliminar a tua conta. Tenta de novo.',
    },
    PostEditTitle: {
      title: 'Não conseguimos mudar o nome do grupo. Tenta de novo.',
    },
    EditPostModal: {
      accepted: 'As pessoas que aceitaste mantêm o lugar. Escolhe um número mais alto.',
      delete: 'Não conseguimos suspender o grupo. Tenta de novo.',
      edit: 'Não conseguimos mudar as definições. Tenta de novo.',
    },
    F4EPostBanner: {
      redeem: 'Não conseguimos resgatar o teu crédito promocional. Tenta de novo.',
    },
    FacebookModal: {
      connect: 'Não conseguimos associar a tua conta do Facebook. Tenta de novo.',
    },
    Faqs: {
      sendQuestion: 'Não conseguimos enviar a tua mensagem ao suporte. Tenta de novo.',
      sendQuestion1: 'O chat de suporte não está disponível de momento',
    },
    GoogleModal: {
      connect: 'Não conseguimos associar a tua conta do Google. Tenta de novo.',
    },
    ImageUpload: {
      size: 'A imagem que escolheste tem mais de $$',
      notImage: 'A foto tem de ser JPEG ou PNG',
      unreadable: 'não é possível ler esta imagem',
      denied: 'A Mivelo não pode usar a câmara ou as fotos. Dá-lhe permissão nas definições do telemóvel.',
    },
    SocialMergeErrors: {
      IMPORT_LIMITER_EXCEPTION_GOOGLE:
        'Já atualizaste os teus contactos com o Google há pouco tempo. Espera umas horas e tenta de novo.',
      IMPORT_LIMITER_EXCEPTION_FACEBOOK:
        'Já atualizaste os teus contactos com o Facebook há pouco tempo. Espera umas horas e tenta de novo.',
      GOOGLE_ID_ALREADY_CONNECTED: 'Esta conta do Google já está associada a outra conta Mivelo',
      FACEBOOK_ID_ALREADY_CONNECTED: 'Esta conta do Facebook já está associada a outra conta Mivelo',
      NO_SOCIAL_CONTACTS: 'Nenhum dos teus contactos está ainda na Mivelo. Convida-os a registarem-se!',
    },
    ModalAvatar: {
      change: 'Não conseguimos mudar a imagem. Tenta de novo.',
      delete: 'Não conseguimos remover a tua foto de perfil. Tenta de novo.',
    },
    PostButton: {
      noPrice: 'De momento não conseguimos ver quanto custa este grupo. Tenta mais tarde.',
      payFull: groupFull,
      unknown: 'De momento não conseguimos abrir este grupo. Recarrega a página e tenta de novo.',
      unsubscribable: 'De momento não é possível entrar em grupos deste serviço',
    },
    PostMembers: {
      kickJoiner: 'Não conseguimos remover o participante. Tenta de novo.',
      rememberPayment: 'Não conseguimos enviar o lembrete de pagamento. Tenta de novo.',
    },
    PostMoreModal: {
      cancel: 'Não podes retirar um pedido que já foi aceite',
      quit: notLeft,
    },
    PostPayment: {
      join: 'Não conseguimos enviar o teu pedido ao grupo. Tenta de novo.',
      pay: 'Houve um problema com o pagamento. Tenta de novo.',
      setCard: 'Não conseguimos guardar o teu cartão. Verifica os dados e tenta de novo.',
      provider: 'Não conseguimos contactar o fornecedor de pagamentos. Verifica a ligação e tenta de novo.',
      unchecked: 'Não conseguimos verificar o preço e o cartão, e não pagaste nada. Tenta de novo.',
      unanswered: 'Ainda não sabemos se o teu pagamento chegou. Carrega de novo: não pagas duas vezes.',
      refused: '&&\nNão pagaste nada.',
      noConsent: 'O teu banco não recebeu a confirmação. Tenta de novo ou usa outro cartão.',
      PAYMENT_NOT_ALLOWED: 'Já não tens nenhuma quota a pagar neste grupo',
      SHARING_POST_NOT_ACTIVE: 'Este grupo já não está ativo',
      SHARING_POST_FULL: groupFull,
      CARD_NOT_FOUND: 'Já não tens nenhum cartão guardado. Adiciona um e paga de novo.',
      USER_NOT_AUTHORIZED: accountLimited,
    },
    PostStore: {
      cancelSuspension: 'Não conseguimos reativar o grupo. Tenta de novo.',
    },
    ProfileModal: {
      update: 'Não conseguimos atualizar o teu perfil. Tenta de novo.',
      NameEqualToSurname: 'O nome e o apelido não podem ser iguais',
      InvalidName: 'Verifica o nome: 2 a 30 letras, sem caracteres especiais',
      InvalidSurname: 'Verifica o apelido: 2 a 30 letras, sem caracteres especiais',
      EmailAlreadyUsed: 'Este endereço de email já pertence a outra conta',
      InvalidEmail: 'Este endereço de email não é válido',
    },
    Receipt: {
      open: 'Não conseguimos abrir o recibo. Tenta de novo.',
    },
    Refund: {
      sendUltimatum: 'Erro, tenta mais tarde.',
    },
    RefundModal: {
      ask: 'Não conseguimos enviar o teu pedido de reembolso. Tenta de novo.',
    },
    RefundStore: {
      cancelRefund: 'Não conseguimos cancelar o teu pedido de reembolso. Tenta de novo.',
    },
    RelationshipModal: {
      set: 'Esta relação não corresponde à dos grupos que já partilhas com esta pessoa',
    },
    Request: {
      accept: 'Não é possível aceitar: o grupo pode já estar completo',
      SHARING_POST_NOT_ACTIVE: 'Este grupo já não está ativo',
      USER_NOT_AUTHORIZED: accountLimited,
      decline: 'Não conseguimos recusar o pedido. Tenta de novo.',
      invalid: 'Este pedido já não é válido',
    },
    ServiceForm: {
      missingCover: 'Adiciona uma imagem de capa para criares o teu grupo',
      uploadCover: 'Não conseguimos carregar a imagem de capa. Tenta de novo.',
    },
    SharePostModal: {
      invite: 'Não conseguimos enviar o convite. Tenta de novo.',
    },
    Vaultlet: {
      Store: {
        notInChat: 'Enviámos o teu email ao admin. Vê no chat se também chegou lá.',
        sendJoinerEmailToAdmin: 'Não conseguimos guardar o email. Tenta de novo.',
        setRating: 'Não conseguimos verificar os dados de acesso. Tenta de novo.',
      },
    },
    VerifyEmailModal: {
      resend: 'Não conseguimos enviar-te o email de verificação. Tenta de novo.',
    },
    VerifyPhoneModal: {
      emailNotVerified: 'O teu email não está verificado',
      verify: 'Não conseguimos enviar-te o código. Verifica o número e tenta de novo.',
      invalidCellphone: 'Número de telefone inválido',
      verifyCode: codeNotChecked,
      alreadyVerified: 'Este número de telefone já está registado',
      invalid_code: wrongCode,
      tooManyTries: tooManyTries,
      tooManyRequest: tooManyRequests,
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
    },
    VerifyIBANModal: {
      verifyCode: codeNotChecked,
      newCode: 'Não conseguimos enviar-te um novo código. Tenta de novo.',
      invalid_code: wrongCode,
      too_many_tries: tooManyTries,
      too_many_request: 'Demasiadas tentativas falhadas. Contacta o suporte para receberes um novo código.',
      alreadyVerified: 'Este IBAN já está verificado',
    },
    WithdrawForm: {
      insufficentFunds: 'Não tens saldo suficiente para fazer um levantamento',
      disabled: {
        A: paidOutByItself,
        B: `${notWithdrawable}. Podes pedir a transferência quando for possível levantá-lo todo.`,
        unknown: notWithdrawable,
        J: 'Já pediste a transferência do dinheiro da tua Carteira. A nossa equipa trata do pedido dentro de alguns dias.',
      },
    },
    VerifyFeedbackModal: {
      verify: 'Não conseguimos enviar a tua opinião. Tenta de novo.',
    },
    BANK_ACCOUNT_ALREADY_SAVED: 'Esta conta bancária (IBAN) já está associada a outra pessoa. Usa outra.',
  },
} satisfies typeof en;
