const texts = {
  FinancialStatusPage: {
    title: {
      verified: 'Account successfully verified',
      pending: 'Account awaiting verification',
      unverified: 'Additional information requested',
    },
    description: {
      verified:
        'Your account is active and abides by the rules imposed by our supplier for the safe management of payments (Stripe).',
      unverified:
        '<strong>Attention:</strong> provide additional information to continue to use Mivelo in agreement with the rules imposed by our supplier for the safe management of payments (Stripe).',
    },
    UserInfo: {
      status: {
        verified: 'Account active',
        pending: 'Account awaiting verification',
        unverified: 'Account incomplete',
      },
    },
    Payment: {
      title: 'Incoming payments',
      description: {
        verified: 'Your account is enabled to receive payments and renewals of the joiners from your groups.',
        unverified:
          'Shortly your account will no longer be enabled to receive payments and renewals from the joiners of your groups.',
      },
    },
    Payout: {
      title: 'Withdrawals',
      description: {
        verified: 'Your account is now enabled to withdraw the available credit from your Mivelo wallet.',
        unverified:
          'Shortly your account will no longer be enabled to withdraw the available credit from your Mivelo wallet.',
      },
      needHelp: 'Are you unable to verify your account? {{contactUs}}',
      contactUs: 'Contact us',
    },
    button: {
      verified: 'RETURN TO THE NETWORK',
      pending: 'RETURN TO THE NETWORK',
      unverified: 'VERIFY ACCOUNT',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'payout/status': typeof texts;
  }
}
