/** Labels of dropdown options by code. The option for no gender has an empty code. */
const optionLabels = {
  categories: {
    1: 'Entertainment',
    2: 'Teamwork',
    3: 'Software',
    4: 'Gaming',
  },
  contactTypes: {
    'admin-support': 'Support for admin',
    'joiner-support': 'Support for joiner',
    'refund-requests': 'Reimbursement requests',
    'withdraw-and-wallet-management': 'Withdrawals and Wallet management',
    documentation: 'Documentation',
    'platform-generic-info': 'General info on the platform',
    'commercial-info': 'Business info',
  },
  documents: {
    IDENTITY_CARD: 'Identity Card',
    DIGITAL_IDENTITY_CARD: 'Electronic Identity Card',
    DRIVING_LICENSE: "Driver's Licence",
    PASSPORT: 'Passport',
  },
  gender: {
    '': 'None',
    male: 'Male',
    female: 'Female',
  },
  periods: {
    trial: 'I just want to understand how it works',
    three_months: 'At least 3 months',
    six_months: 'At least 6 months',
    no_limits: 'More than 6 months',
  },
  promoTags: {
    all: 'All Promotions',
    refund_token: 'Refund Coupon',
    viral_loop: 'Referral',
    auto_promo: 'Auto Promo',
    free_4_ever: 'Free4ever',
  },
  relationships: {
    ROOMMATE: 'Same household',
    FAMILY: 'Family',
    FRIEND: 'Friends',
    TEAMMATE: 'Colleagues',
  },
  selfAcceptance: {
    false: 'Manually',
    true: 'Automatically',
  },
  timeframes: {
    monthly: 'Monthly',
    annual: 'Yearly',
  },
  visibilities: {
    public: 'Public',
    private: 'Private',
  },
  walletTypes: {
    ALL: 'All movements',
    PAYMENT: 'Payments',
    PAYOUT: 'Withdrawals',
    REFUND: 'Refunds',
  },
};

export default optionLabels;
