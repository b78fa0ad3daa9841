const texts = {
  verified: 'Esta pessoa verificou um documento de identificação',
  verifiedCurrentUser: 'Verificaste o teu documento de identificação',
};

export default texts;
