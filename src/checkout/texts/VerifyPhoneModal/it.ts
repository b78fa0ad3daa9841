const texts = {
  title: 'RICEVI GLI AVVISI',
  descriptionPhone: 'Inserisci il tuo numero di cellulare per ricevere gli avvisi via SMS',
  cellphonePrefix: 'Prefisso',
  cellphonePrefixPlaceholder: 'es. Italia (+39)',
  cellphone: 'Numero di telefono',
  cellphonePlaceholder: 'es. 3123456789',
  denyWhatsapp: 'Non voglio ricevere messaggi WhatsApp sui miei gruppi su Mivelo',
  refundDescription:
    'Il tuo numero di telefono ci permette di parlarti direttamente se ci sono dubbi sul tuo rimborso.',
  buttonPhone: 'Continua',
  descriptionCode: 'A breve riceverai un codice sul telefono: inseriscilo qui per completare la verifica',
  cellphoneCode: 'Codice di conferma',
  cellphoneCodePlaceholder: 'es. 2938',
  buttonResendCode: 'Riprova',
  buttonCode: 'Conferma',
  emailNotVerifiedTitle: 'Email non verificata',
  emailNotVerifiedDescription:
    'Per ricevere l’SMS, prima verifica la tua email. Cerca il messaggio che ti abbiamo inviato o chiedine un altro.',
  emailNotVerifiedResendButton: 'Invia di nuovo',
  emailNotVerifiedVerifyButton: 'Riprova',
};

export default texts;
