import type en from './en';

const accountDeleted = 'Eliminámos a tua conta';
const groupLeft = 'Saíste do grupo';

export default {
  Info: {
    RefundStore: {
      answered: 'Entretanto, o teu pedido de reembolso já teve resposta',
    },
    VerifyIBANModal: {
      newCode: 'Enviámos-te um novo código de verificação. Vai chegar em breve.',
    },
    PostButton: {
      kicked: 'Já não fazes parte deste grupo. Procura outro para entrares.',
      ownedFull: 'Parabéns! O teu grupo está completo.',
      ownInReview: 'Ainda estamos a rever o teu grupo. Vais poder convidar pessoas assim que for aprovado.',
      pending: 'O admin ainda tem de responder ao teu pedido',
      quit: 'Vais sair deste grupo quando a tua quota expirar. Até lá podes usar o serviço.',
      suspended: 'Este grupo não aceita novos participantes nem pagamentos',
      submitted: 'Pagamento em curso. Recarrega a página.',
    },
    PostPayment: {
      totalChanged: 'O preço mudou entretanto. Vê e confirma de novo.',
      cardChanged: 'O teu cartão guardado mudou entretanto. Vê e confirma de novo.',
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
      sending: 'Estamos a pedir o teu levantamento de %%',
      onWay: 'O teu levantamento de %% vai a caminho do teu banco. Contamos-te como correu.',
    },
  },
  Success: {
    ClosedCountryNotice: {
      error: 'Não conseguimos enviar o teu pedido. Tenta de novo.',
      success: 'Pedido enviado',
    },
    ContactsModule: {
      accept: 'Aceitaste o convite',
      refuse: 'Contacto ou convite removido',
      send: 'Pedido enviado!',
    },
    CryptoStore: {
      setVault: 'Dados de acesso encriptados e guardados',
    },
    DeleteAccountModal: {
      delete: accountDeleted,
      DELETING: accountDeleted,
      VERIFICATION_SENT_SMS: 'Enviámos um código para o número {{phone}} para verificar a tua identidade',
      VERIFICATION_SENT_EMAIL: 'Enviámos um código para {{email}} para verificar a tua identidade',
    },
    PostEditTitle: {
      title: 'Nome do grupo atualizado',
    },
    EditPostModal: {
      delete: 'Grupo suspenso',
      edit: 'Definições do grupo atualizadas',
    },
    F4EPostBanner: {
      redeem: 'Resgataste o crédito da promoção “Grátis para ti”',
    },
    FacebookModal: {
      connect: 'Conta do Facebook associada!',
    },
    Faqs: {
      sendQuestion: 'Enviámos a tua mensagem à equipa de suporte',
    },
    GoogleModal: {
      connect: 'Conta do Google associada!',
    },
    ModalAvatar: {
      change: 'Foto de perfil atualizada',
      delete: 'Foto de perfil removida',
    },
    PasswordModal: {
      update: 'Enviámos um email para %% para mudares a palavra-passe',
    },
    PostMembers: {
      kickJoiner: 'Feito! Esta pessoa sai do grupo na data indicada.',
      kickUser: 'Esta pessoa já não está no grupo',
    },
    PostMoreModal: {
      cancel: 'Pedido retirado',
      quit: groupLeft,
    },
    PostStore: {
      cancelSuspension: 'Grupo reativado',
    },
    ProfileModal: {
      update: 'Perfil atualizado',
    },
    RefundModal: {
      ask: 'Pedido de reembolso enviado',
    },
    RefundStore: {
      cancelRefund: 'Pedido de reembolso cancelado',
    },
    RelationshipModal: {
      set: 'Relação atualizada',
    },
    Request: {
      accept: 'Pedido aceite!',
      decline: 'Pedido recusado',
    },
    Touchable: {
      clipboard: 'Copiado',
    },
    Vaultlet: {
      Store: {
        sendJoinerEmailToAdmin: 'Guardámos o email no chat do grupo',
        setRating: 'Obrigado, guardámos a tua resposta',
      },
      message: 'Envia-me o link do convite para && ou aqui no chat, por favor!',
    },
    VerifyEmailModal: {
      resend: 'Enviámos-te o email de verificação. Se não o vires, procura na pasta de spam.',
    },
    VerifyPhoneModal: {
      verifyCode: 'Número de telefone verificado!',
    },
    VerifyIBANModal: {
      verifyCode: 'IBAN verificado!',
    },
  },
} satisfies typeof en;
