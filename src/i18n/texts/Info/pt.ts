const texts = {
  AccountTrust: {
    info: 'Completa o perfil e as missões para subires o teu nível de confiança',
  },
  VerifyIBANModal: {
    newCode: 'Enviámos-te um novo código de verificação. Vai chegar em breve.',
  },
  CreateStore: {
    uploadCover: 'Estamos a carregar a imagem de capa',
  },
  PostButton: {
    ended: 'Este grupo terminou',
    kicked: 'Já não fazes parte deste grupo. Procura outro para entrares.',
    ownedFull: 'Parabéns! O teu grupo está completo.',
    pending: 'O admin ainda tem de responder ao teu pedido',
    quit: 'Vais sair deste grupo quando a tua quota expirar. Até lá podes usar o serviço.',
    suspended: 'Este grupo está suspenso de momento',
    submitted: 'Pagamento em curso. Recarrega a página.',
  },
  SettingStore: {
    changeAvatar: 'Estamos a carregar a tua foto de perfil',
  },
  Vaultlet: {
    PostRow: {
      onPress: {
        empty: 'O admin deste grupo ainda não guardou os dados de acesso',
        not_authorized: 'Só os participantes ativos do grupo podem ver os dados de acesso',
      },
    },
  },
  Withdraw: {
    pending: 'Estamos a verificar o teu documento. Podes levantar dinheiro assim que for aprovado.',
  },
  WithdrawDocumentType: {
    disabled: 'Este documento não é aceite no teu país. Escolhe outro.',
  },
  WithdrawForm: {
    uploadDocument: 'Estamos a carregar o teu documento',
  },
};

export default texts;
