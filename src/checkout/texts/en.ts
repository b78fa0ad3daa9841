const texts = {
  CreditCard: {
    buttonAdd: 'Save card',
    buttonUpdate: 'Replace card',
    buttonDelete: 'Remove',
    buttonCancelUpdate: 'Keep the old card',
    description: 'Type in the new card. The old one stays until the new one is saved.',
    tooltip: {
      empty: "You haven't saved a card",
      notDetachable: 'You pay for a group with this card: you can replace it, but not remove it',
    },
  },
  Success: {
    CreditCard: {
      remove: 'Your card has been removed',
    },
  },
  PostCheckout: {
    title: 'How do you know the admin?',
    declareRelation: {
      connected: 'Confirm your relationship with the admin of this group',
      not_connected: 'Select the relationship you have with &&',
    },
    buttonContinue: 'Continue',
    buttonSend: 'Send the request',
    datePeriod: '&& -> &&',
    price: '$$ per month',
    priceOnce: '$$ this month',
    priceAnnual: '$$ per year',
    priceAnnualOnce: '$$ this year',
    priceExperience: '$$ in total',
    Renewal: {
      monthly: 'A new share every month',
      annual: 'A new share every year',
    },
    tos: 'I have read the sharing rules of this service and will keep to them',
    tosCustom: 'The provider of $$ allows sharing it, and I will keep to its terms',
    rules: 'Read the sharing rules',
  },
  PostCheckoutFooter: {
    details: 'Details',
  },
  PostCheckoutSafety: {
    title: 'You are protected',
    management: {
      start: 'Secure payments: $$',
      end: {
        true: 'you pay on Mivelo, and your card details stay with the payment provider',
        false: 'you pay nothing until the admin accepts you',
      },
    },
    assurance: {
      start: 'Warranty: $$',
      end: "if the service doesn't work, you can ask for a refund",
    },
    effort: {
      start: 'No commitment: $$',
      end: 'leave the group whenever you like',
    },
  },
  PostCheckoutSuccess: {
    goToPayment: 'Go to payment',
    FastCheckout: {
      Yes: {
        title: 'Request sent!',
        description: "Nothing has been charged. Here's what happens next:",
        button: 'Back to the group',
      },
      No: {
        title: 'Request sent!',
        description: 'Get your card ready while the admin decides',
        button: 'Add my card',
      },
    },
    listOne: 'The admin reads your request and answers',
    listTwo: 'We let you know right away',
    listThree: 'You pay your share and are in &&',
    checkoutFinished:
      "With a saved card you can pay as soon as you're accepted, before the last slot is gone. Until then nothing is charged.",
    tips: 'Good to know',
    tipOne: 'People with a complete profile are accepted sooner.',
    tipTwo: 'You can take your request back at any time before you pay.',
  },
  PostCreatedSuccess: {
    title: 'Your group is online!',
    description: 'You are now a group admin and you can share your account && with other users',
    toApprove: {
      title: 'Your group is created!',
      description: "Our team checks && first. Others can join as soon as it's approved.",
    },
    listOne: 'People find your group and ask to join',
    listPrivate: 'You invite people, as nobody else can find a private group',
    listTwo: 'You get a message and choose whom to accept',
    listThree: 'They pay, and the money arrives in your wallet',
    button: 'Go to the group',
  },
  PostPayment: {
    titleCard: 'Payment',
    titleNoCard: 'Add your card',
    payWith: 'We accept',
    creditCardTitle: 'Card details',
    typeTitle: 'Pay with',
    typeCard: 'My saved card',
    typeChange: 'Another card',
    button: 'Confirm',
    spinner: 'Your payment is on its way…',
    buttonPay: 'Pay &&',
    nextShares: 'The next shares are charged to your card automatically until you leave the group',
    submitted: {
      title: 'Payment in progress',
      description:
        "Your payment for this group is being processed. You won't be charged twice, and you don't have to wait here.",
      button: 'Back to the group',
    },
    whenCharge: {
      card: {
        title: 'You pay nothing now',
        description:
          'Once the admin accepts your request, come back to the group and pay your share. Until then nothing is charged.',
      },
      noCard: {
        description:
          'We only save your card now. You pay your share yourself, once the admin accepts your request.',
      },
      invited: {
        description: "You're invited, so you can pay your share right after this.",
      },
    },
    info: "We'll let you know as soon as the admin answers.",
  },
  RemoveCardDialog: {
    title: 'Remove your card?',
    description: 'We will remove the card %%. You will have to type it in again before your next payment.',
  },
  VerifyPhoneModal: {
    title: 'RECEIVE NOTIFICATIONS',
    descriptionPhone: 'Enter your mobile number to be able to receive your notifications via SMS',
    cellphonePrefix: 'Area Code',
    cellphonePrefixPlaceholder: 'e.g. United Kingdom (+44)',
    cellphone: 'Phone number',
    cellphonePlaceholder: 'e.g. 7700900695',
    denyWhatsapp: 'I don’t want to receive WhatsApp communications about my groups on Mivelo',
    refundDescription:
      'Providing your phone number is important in order to have a direct communication channel in case of disputes about your refund.',
    buttonPhone: 'Continue',
    descriptionCode:
      'A confirmation code should arrive on your phone shortly, enter it below to complete the verification',
    cellphoneCode: 'Confirmation Code',
    cellphoneCodePlaceholder: 'e.g. 2938',
    buttonResendCode: 'Try again',
    buttonCode: 'Confirm',
    emailNotVerifiedTitle: 'Email not verified',
    emailNotVerifiedDescription:
      'In order to receive the SMS for mobile verification, you must first verify your email. Check among the received emails, or request to resend it.',
    emailNotVerifiedResendButton: 'Resend email',
    emailNotVerifiedVerifyButton: 'Try again',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    checkout: typeof texts;
  }
}
