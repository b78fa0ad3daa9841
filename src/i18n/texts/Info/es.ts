const texts = {
  AccountTrust: {
    info: 'Completa tu perfil y tus misiones para subir tu nivel de fiabilidad',
  },
  VerifyIBANModal: {
    newCode: 'Te hemos enviado un nuevo código de verificación. Te llegará en breve.',
  },
  CreateStore: {
    uploadCover: 'Estamos subiendo la imagen de portada',
  },
  PostButton: {
    ended: 'Este grupo ha terminado',
    kicked: 'Ya no formas parte de este grupo. Busca otro al que unirte.',
    ownedFull: '¡Felicidades! Tu grupo está completo.',
    pending: 'El admin todavía tiene que responder a tu solicitud',
    quit: 'Saldrás de este grupo cuando venza tu cuota. Hasta entonces puedes usar el servicio.',
    suspended: 'Este grupo está suspendido por ahora',
    submitted: 'Pago en curso. Recarga la página.',
  },
  SettingStore: {
    changeAvatar: 'Estamos subiendo tu foto de perfil',
  },
  Vaultlet: {
    PostRow: {
      onPress: {
        empty: 'El admin de este grupo aún no ha guardado los datos de acceso',
        not_authorized: 'Solo los participantes activos del grupo pueden ver los datos de acceso',
      },
    },
  },
  Withdraw: {
    pending: 'Estamos revisando tu documento. Podrás retirar dinero en cuanto lo aprobemos.',
  },
  WithdrawDocumentType: {
    disabled: 'Este documento no se acepta en tu país. Elige otro.',
  },
  WithdrawForm: {
    uploadDocument: 'Estamos subiendo tu documento',
  },
};

export default texts;
