const texts = {
  Faqs: {
    title: 'FAQ',
    askForSupport: "Couldn't find an answer to your question? Contact the support team",
  },
  ServiceSupport: {
    tellUsMore: 'Tell us more about your issue:',
    chooseDescriptionPlaceholder: 'Choose an option',
    category: 'Topic',
    subCategory: 'Subtopic',
    title: 'Contact service support',
    subject: 'Subject',
    giveDescription: 'Write down a brief description.',
    message: 'Message',
    giveMessage: 'Insert further information.',
    Button: {
      back: 'Go back',
      send: 'Send',
    },
  },
  ContactModal: {
    title: 'Contact support',
    description:
      'Write a message to our support team providing all the necessary information, you will receive a response within 48 business hours',
    type: 'Topic',
    typePlaceholder: 'General info about the platform',
    message: 'Message to send',
    messagePlaceholder: "I can't log in since yesterday.\nThe app says that my password is wrong.",
    button: 'Send a Question',
  },
  FeedbackModal: {
    title: 'Please leave us feedback',
    Questions: {
      service: 'Mark the checkbox on the right if you have used $$ service without problems',
      admin: 'Mark the checkbox on the right if you chatted with the admin of this group',
      quit: 'Please, explain briefly why you are leaving the group',
      refund: 'Please explain briefly why you are asking for a refund',
    },
    placeHolder: 'Type in something..',
    buttonSubmit: 'Submit',
  },
  EndModal: {
    title: 'Thanks!',
    description: 'Thanks for submitting your feedback!',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'account/help': typeof texts;
  }
}
