const texts = {
  searchPlaceholder: 'Cerca gruppi',
  home: 'Home',
  account: 'Account',
  referral: 'Invita amici',
  notifications: 'Notifiche',
};

export default texts;
