const texts = {
  verified: 'Questa persona ha verificato un documento d’identità',
  verifiedCurrentUser: 'Hai verificato il tuo documento d’identità',
};

export default texts;
