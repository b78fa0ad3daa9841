const texts = {
  verified: 'Esta persona ha verificado un documento de identidad',
  verifiedCurrentUser: 'Has verificado tu documento de identidad',
};

export default texts;
