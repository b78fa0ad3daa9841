const texts = {
  AccountWallet: {
    available: 'Current balance',
    withdrawable: 'Ready to transfer',
    old: "These amounts may have changed: we couldn't check them again.",
    buttonWithdraw: 'TRANSFER',
    how: 'How does it work?',
    paymentsHistory: 'Payment History',
    creditCard: 'Credit Card %%',
  },
  SavedMoneyBanner: {
    title: 'Sharing is good, you saved %%!',
  },
  FrozenFundsPopup: {
    title: 'FROZEN FUNDS',
    description:
      'Your wallet has been disabled and your credit has been blocked. Contact our support for more details',
    button: 'OK, I GOT IT',
  },
  HowWalletModal: {
    title: 'How does it work?',
    paymentsTitle: 'Payments',
    paymentsDescription:
      "This is your Wallet.\nIt's linked to your Mivelo account and this is where you can see your payments and refunds",
    transferTitle: 'Transfers',
    transferDescription:
      'You can transfer your payments from the Wallet to your bank 25 days after receiving them.\nThis validation period is necessary to protect users from scams',
    manageTitle: 'Manage your payments',
    manageDescription:
      'Your Wallet allows you to check your outgoing and incoming transactions, as well as allowing you to manage your received and made payments',
    button: 'Got it',
  },
  Latam: {
    MinAmountModal: {
      title: 'A little more is needed',
      description:
        'You need to reach the withdrawable amount of €25 in order to perform the transfer.\n\nInternational transfers are expensive, so we can’t send smaller amounts.\n\nYou will also need an identity document.',
      button: 'Understood',
    },
    ProcessingRequestModal: {
      title: 'Your request is being processed',
      description: 'We have sent you the instructions via email. Please, check your inbox',
      button: 'Understood',
    },
  },
  NoMoneyModal: {
    title: 'No money to withdraw',
    description: 'You can only withdraw what is ready to transfer.',
    button: 'Got it',
  },
  Withdraw: {
    tooltip: 'Management fees for outgoing transactions for sums up to &&',
    tooltipNoFee: 'Management fees for outgoing transactions',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'wallet/page': typeof texts;
  }
}
