export default {
  store: 'Store',
  purchases: 'Your Purchases',
  for: 'For <child>{{value}}</child>',
  from: 'From <child>{{value}}</child>',
  activeService: 'Active Service',
  error: 'Oops something went wrong, please try later',
  noOffer: 'There is nothing for sale right now',
  Catalog: {
    AUTO_PAYOUT_FEATURE: {
      description: 'Receive your joiners’ shares every month in your bank account',
    },
    NO_FEE: {
      description: 'Join as many groups as you like without paying our commissions!',
    },
    DEDICATED_SUPPORT: {
      description: 'Reduce waiting times drastically and receive phone assistance.',
    },
  },
  Service: {
    AUTO_PAYOUT_FEATURE: {
      description: [
        'We will issue a bank transfer in your name to your bank account on the 15th and 28th of every month with the amounts available on the Mivelo Wallet.',
        'You will not pay any commissions, even if the amounts transferred are less than €15.00.',
      ],
    },
    NO_FEE: {
      description: [
        'You can join as many groups as you like without limits and without paying commissions for each transaction. The more services you share, the more money you save.',
      ],
    },
    DEDICATED_SUPPORT: {
      description: [
        'Reduce waiting time from 5 days to 12 working hours. Receive phone assistance from one of our agents at your disposal for whatever query.',
      ],
    },
    subDescription: '*No automatic renewal of the subscription',
    buy: 'Buy Now',
  },
  Payment: {
    title: 'Payment method',
    description:
      'You can use the balance in your Mivelo wallet or pair and use a credit card. We accept most credit cards from all major payment networks',
    purchase: 'Your purchase',
    expiryDate: 'Expiry date {{date}}',
    INSUFFICIENT_BALANCE: 'Insufficient balance on wallet',
    confirm: 'Confirm',
    unanswered: 'We don’t know yet whether this went through. Press Confirm again: you pay only once.',
    cardChanged: 'Your saved card has changed meanwhile. Have a look, then confirm again.',
  },
  PaymentProcess: {
    processing: 'Payment processing...',
    done: 'Payment Done',
    failed: 'Payment Failed',
    successful: 'Payment Successful',
    confirmed: 'Purchase confirmed!',
    startSharing: 'Start sharing',
  },
  Purchases: {
    title: 'In-store Purchases',
    onThe: 'on the {{date}}',
    noPurchase: 'No purchased service',
  },
  Periods: {
    month: '{{duration}} month',
    months: '{{duration}} months',
    year: '{{duration}} year',
    years: '{{duration}} years',
    forever: 'forever',
  },
};
