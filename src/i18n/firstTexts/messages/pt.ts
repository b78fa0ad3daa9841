import { failureTexts } from '@/services/failureTexts';
import type en from './en';

const { unauthorised, outdated, busy, refused: somethingWrong } = failureTexts.pt;
const badLink = 'Não conseguimos verificar o teu email. Na tua conta podes pedir outro link.';
const stillAdmin = 'Não podes eliminar a tua conta porque és admin de um grupo ativo ou suspenso';
const stillMember = 'Não podes eliminar a tua conta porque participas num grupo ativo ou suspenso';
const tooManyTries = 'Demasiadas tentativas falhadas. Pede um novo código.';
const tooManyRequests = 'Pediste demasiados códigos. Espera um pouco e tenta de novo.';
const wrongCode = 'O código de verificação não está correto. Tenta de novo.';
const wrongLogin = 'Email ou palavra-passe incorretos';

export default {
  ConnectionError: {
    message: failureTexts.pt.unanswered,
  },
  Error: {
    generic: somethingWrong,
    outdated,
    Generic: {
      SomethingWrong: 'Ups, algo correu mal. Tenta mais tarde: %%',
      SomethingWrongNew: 'Ups, algo correu mal. Tenta mais tarde: {{error}}',
    },
    SlowConnection: {
      description: 'A tua ligação está lenta. Pode demorar um pouco mais.',
    },
    VerifyEmail: {
      invalid: badLink,
      error: badLink,
    },
    HTTP: {
      RATE_LIMITER_EXCEED: busy,
    },
    temp: {
      facebookTempDisable:
        'De momento não podes entrar com o Facebook. Recupera a palavra-passe e entra com o teu email.',
      tempDisableTitle: 'O Facebook não está disponível',
      email: 'Email',
      recoverPassword: 'RECUPERAR PALAVRA-PASSE',
      description:
        'Escreve o email com que entras no Facebook e enviamos-te os passos para recuperares a palavra-passe',
    },
    Button: {
      press: 'Há dados inválidos. Verifica-os.',
    },
    ForgotPassword: {
      recover: 'Não conseguimos enviar-te o email de recuperação. Tenta de novo.',
    },
    PostSignUp: {
      SocialEmailMissing:
        'Para concluíres o registo, adiciona o teu email aos dados pessoais da rede social que escolheste',
      countryNotApplicable: 'Não podes escolher este país. Contacta o suporte da Mivelo.',
      invalidPromoCode: 'Código promocional inválido',
      disabledPromoInput: 'De momento não é possível usar códigos promocionais',
    },
    Login: {
      email: 'Não foi possível iniciar sessão. Verifica o email e a palavra-passe.',
      facebook: 'Não foi possível iniciar sessão com o Facebook. Tenta de novo.',
      google: 'Não foi possível iniciar sessão com o Google. Tenta de novo.',
    },
    Captcha: {
      failed: 'Não conseguimos fazer a verificação de segurança. Tenta de novo.',
      blocked: 'A verificação de segurança não carrega. Vê a tua ligação ou o teu bloqueador de anúncios.',
    },
    PasswordModal: {
      update: 'Não conseguimos enviar-te o email para mudares a palavra-passe. Tenta de novo.',
      MAX_ATTEMPTS_EXCEEDED: 'Fizeste demasiados pedidos. Tenta de novo amanhã.',
    },
    ResetPassword: {
      resend: 'Não conseguimos reenviar-te o email. Tenta mais tarde.',
      LINK_EXPIRED_EXCEPTION: 'Este link expirou. Pede outro para mudares a palavra-passe.',
      RESET_PASSWORD_NOT_PRESENT: 'Este pedido já não é válido. Pede de novo para mudar a palavra-passe.',
      reset: 'Não conseguimos repor a tua palavra-passe. Tenta de novo.',
    },
    Server: {
      VerifiedData: 'Estes dados estão verificados. Para os mudares, contacta o suporte.',
      MARKET_NOT_ALLOWED: 'Este grupo é para pessoas de outro país',
      'Invalid cellphone': 'Número de telefone inválido',
      GenericError: somethingWrong,
      BlockedIpOrUser: 'Bloqueámos o acesso por motivos de segurança. Contacta o suporte.',
      EmailAlreadyUsed: 'Este email já é usado por outra conta',
      InvalidEmail: 'Este email não é válido. Verifica-o e tenta de novo.',
      InvalidName: 'Este nome não é válido. Verifica-o e tenta de novo.',
      InvalidPassword: 'Esta palavra-passe não é válida. Verifica-a e tenta de novo.',
      InvalidSurname: 'Este apelido não é válido. Verifica-o e tenta de novo.',
      IsAdmin: stillAdmin,
      IsJoiner: stillMember,
      IS_ADMIN: stillAdmin,
      CREDIT_BLOCKED_AMOUNT_POSITIVE: stillAdmin,
      IS_JOINER: stillMember,
      BLOCKED_AMOUNT_POSITIVE: stillMember,
      MoneyOnWallet: 'Não podes eliminar a tua conta porque ainda tens dinheiro na Carteira',
      NameEqualToSurname: 'O nome e o apelido não podem ser iguais',
      WrongCredentials: wrongLogin,
      WrongUsernamePassword: wrongLogin,
      "Can't change cellphone if you pass same number": 'Este já é o teu número de telefone. Escreve outro.',
      'Cellphone already used by another user': 'Este número de telefone já é usado por outra conta',
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
      invalid_code: wrongCode,
    },
    SignUp: {
      signUp: 'Não conseguimos criar a tua conta. Tenta de novo.',
      usedEmail: 'Já existe uma conta com este email. Tenta iniciar sessão.',
    },
    Auth: {
      expiredToken: unauthorised,
      sessionNotKept:
        'Este telemóvel não conseguiu guardar a tua sessão. Da próxima vez terás de entrar de novo.',
    },
  },
  NoConnection: {
    body: 'Estás sem ligação à internet. Verifica a rede e tenta de novo.',
    button: 'Tentar de novo',
  },
  Success: {
    VerifyEmail: {
      success: 'Email verificado!',
    },
    ForgotPassword: {
      recover: 'Enviámos-te o email de recuperação. Vê a tua caixa de entrada.',
    },
    ResetPassword: {
      resend: 'Reenviámos-te o email. Vê a tua caixa de entrada.',
      reset: 'Palavra-passe alterada!',
    },
    Touchable: {
      clipboard: 'Copiado',
    },
  },
} satisfies typeof en;
