import type en from './en';

export default {
  title: 'Prova da subscrição',
  description:
    'Mostra de uma destas formas que compraste o serviço. A tua <i>confiança</i> vai subir e o teu grupo vai encher mais depressa.',
  RECEIPT: 'Recibo de pagamento',
  VAULTLET: 'Vaultlet',
  TRANSACTION: 'Movimento bancário',
  next: 'Seguinte',
  back: 'Voltar',
  UploadDocument: {
    title: 'Recibo de pagamento',
    description: 'Carrega um recibo ou uma fatura. Encontra-los na tua área pessoal de {{planName}}.',
    placeholder: 'Carrega o teu recibo*',
    rules: '*Em formato JPG, JPEG, PNG ou PDF e com menos de 5 MB',
    button: 'Carregar',
    chosen: 'O teu recibo',
  },
  CredentialsConfirm: {
    title: 'Verifica os dados de acesso!',
    body: 'Confirma que estão corretos. Os participantes dizem se funcionam e, se não funcionarem ou o serviço não estiver disponível, podem pedir um reembolso.',
    button: 'Confirmar',
  },
  BankTransactionFlow: {
    description:
      'Associa a conta bancária com que pagas esta subscrição. Só procuramos o movimento do serviço que partilhas, para confirmar que o compraste. <strong>Não guardamos mais nenhum dado.</strong> Para saberes mais, contacta-nos ou visita o site do nosso parceiro certificado <a/>',
    accepted: 'Bancos aceites',
    link: 'Associar',
    search: 'Procurar',
    none: 'Nenhum banco encontrado',
    noBanks: 'Ainda não trabalhamos com bancos do teu país. Escolhe outra prova.',
    opening: 'Vamos levar-te ao teu banco…',
    atBank: 'Continua no site do teu banco',
    open: 'Abrir o teu banco',
    importing: 'Estamos à procura dos teus movimentos. Pode demorar um minuto.',
    close: 'Fechar',
  },
  BankTransactions: {
    description: 'Escolhe o movimento que mostra que compraste o serviço que partilhas.',
    from: 'de {{date}}',
    button: 'Concluir',
    none: 'Nenhum movimento encontrado',
  },
  Error: {
    save: 'Não conseguimos guardar a tua prova. Tenta de novo.',
    file: 'Não conseguimos ler este ficheiro. Tenta com outro.',
    NOT_SUPPORTED: 'O ficheiro tem de ser JPEG, PNG ou PDF',
    EXCEED_MAX_SIZE: 'O ficheiro tem mais de 5 MB',
    PROOF_ALREADY_SAVED: 'Já deste esta prova para o teu grupo',
    MISSING_DATA: 'Falta algum dado. Repete os passos ou contacta o suporte.',
    UNKNOWN_POST: 'Este grupo já não existe',
    USER_NOT_AUTHORIZED: 'Só o admin do grupo pode fazer isto',
    BANK_TRANSACTION_NOT_EXISTS: 'Este movimento não existe',
    BUILD_LINK: 'Não conseguimos ligar-nos ao teu banco. Tenta de novo.',
    IMPORT_TRANSACTIONS: 'Não conseguimos ler os movimentos do teu banco. Tenta de novo.',
    NO_TRANSACTIONS: 'Não há movimentos nesta conta',
  },
} satisfies typeof en;
