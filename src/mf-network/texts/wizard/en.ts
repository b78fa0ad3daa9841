export default {
  Create: {
    group: 'Create a group',
    created: 'Group created',
    continue: 'Continue',
    confirm: 'Confirm',
    save: 'Save',
    skip: 'Skip',
    cancel: 'Cancel',
    back: 'Back',
    createGroup: 'Create the group',
    groupCreated: 'Your group is open!',
    customChecked: 'We take a look at every custom group before others can find it.',
    visibilityNotUpdatable: "This service can't be shared in a public group",
    free4ever:
      'Free for you: your group brings you {{money}} a month, and for a limited time we pay your share',
    custom: {
      title: 'Custom group',
    },
    plan: {
      title: 'Which plan do you share?',
      MONTHLY: 'Paid monthly',
      ANNUAL: 'Paid yearly',
      maxUser_one: 'One more person',
      maxUser_other: 'Up to {{count}} more people',
      month: 'month',
    },
    information: {
      title: 'Tell us about your group',
      titleInput: 'Name of the group',
      description: 'What do you share, and how?',
      category: {
        placeholder: 'Category',
        input: {
          entertainment: 'Entertainment',
          teamwork: 'Teamwork',
          software: 'Software',
          gaming: 'Gaming',
        },
      },
    },
    customPlan: {
      title: 'What does the whole subscription cost?',
      amount: 'Price of the whole subscription',
      monthly: 'Monthly',
      annual: 'Yearly',
      Error: {
        price: "The price can't be more than {{money}}",
      },
      description: {
        title: 'How do people pay?',
        body: 'Every month. The price of a yearly subscription is split into 12 parts.',
      },
    },
    slot: {
      title: 'How many slots do you offer?',
      receive: 'You get',
      fewer: 'One slot fewer',
      more: 'One slot more',
      suggestion: {
        title: 'A tip',
        devices: 'Check how many devices can use {{name}} at the same time.',
        body_one:
          '{{name}} has room for one more person. Check how many devices can use it at the same time.',
        body_other:
          '{{name}} has room for {{count}} more people. Check how many devices can use it at the same time.',
      },
    },
    relation: {
      title: 'Who is the group for?',
      input: {
        placeholder: 'Relationship',
        friend: 'Friends',
        family: 'Family',
        colleague: 'Colleagues',
        household: 'People I live with',
      },
      description: {
        title: 'Why do we ask?',
        body: 'Many services can only be shared with certain people. Whoever asks to join says how they know you.',
      },
    },
    visibility: {
      title: 'Who can find your group?',
      private: 'Private',
      public: 'Public',
      info: 'You can change this later',
      description: {
        title: "What's the difference?",
        body: 'Anyone on Mivelo can find a public group. Only people you invite can join a private one.',
      },
    },
    validation: {
      recap: {
        title: 'In short',
        body1_one: 'You share with one other person',
        body1_other: 'You share with {{count}} other people',
        body2: 'You get {{money}} per month',
      },
      rules: {
        title: 'Rules of the group',
        body1_one: 'The group has room for one person besides you',
        body1_other: 'The group has room for {{count}} people besides you',
        body2: {
          family: 'It is for your family',
          roommate: 'It is for people who live with you',
          friend: 'It is for your friends',
          teammate: 'It is for your colleagues',
        },
      },
      request: 'People you invite',
      auto: 'Accepted automatically',
      manual: 'Accepted by me',
      confirm: 'I have read the Terms of Service of {{name}} and will comply with them',
    },
    message: {
      title: 'Write the first message',
      body: 'Welcome the people who join, and tell them how the group works.',
      input: 'Your message',
      send: 'Send',
      later: 'Later',
      error: "We couldn't send your message. Please try again.",
      look: 'Look in the chat',
      unanswered:
        "We don't know whether your message has arrived. Look in the group's chat before you send it again.",
    },
    upload: {
      title: 'Choose a cover',
      body: 'A picture that shows what you share',
      image: 'Upload a picture',
      body2: 'Or choose one of these',
      picture: 'Picture {{number}}',
      failed: "We couldn't use this picture. Please try another one.",
      size: 'This picture is too large. Please try another one.',
      notImage: 'Only JPEG and PNG pictures work. Please try another one.',
      denied: "Mivelo can't use your camera or photos. Allow it in your phone's settings.",
      sure: 'Use this picture?',
    },
    customUpload: {
      title: 'Make the group yours',
      change: 'Change the picture',
      error: "We couldn't save this. Please try again.",
      cover: {
        label: 'Cover',
        placeholder: 'Choose a picture',
      },
      description: {
        label: 'Description',
        placeholder: 'What do you share, and how?',
      },
    },
    finish: {
      title: 'You are now an Admin and you can share {{name}} with other users',
      notification: 'Accept or refuse requests to join',
      message: 'Talk to the members in the chat',
      renewal: 'See who has paid, and ask for renewals',
      goGroup: 'Go to the group',
    },
    publish: {
      error: "We couldn't create your group. Please try again.",
      DUPLICATE_SHARE: 'You already share this service in a group of your own',
      USER_NOT_AUTHORIZED: "You can't create groups at the moment. Please contact support.",
      SERVICE_NOT_ALLOWED: "This service can't be shared at the moment",
      INVALID_TITLE: 'Please give the group another name',
      INVALID_DESCRIPTION: 'Please change the description of the group',
      INVALID_PRICE: 'Please check the price',
    },
  },
};
