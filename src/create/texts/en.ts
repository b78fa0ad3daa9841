const texts = {
  CreateInfoModal: {
    title: 'Last step: write your first message',
    description:
      'Provide your joiners with the instructions needed to use your shared service\n\nThey will be displayed in the chat of your group',
    message: 'Message',
    messagePlaceholder: 'Leave your message here.... (Required field)',
    button: 'Confirm and Publish',
  },
  F4E: {
    CreateBanner: {
      title:
        'Free for you: offer all your slots, keep them filled for 30 days, and for a limited time we pay your share',
    },
  },
  PostCreatedModal: {
    title0: 'Group Created',
    title1: 'Reply',
    title2: 'Manage',
    description0: 'Check who has requested to join and welcome the other users in your sharing group',
    toApprove: 'Our team checks custom groups first. As soon as yours is approved, others can join.',
    description1:
      'Communicate in the private chat and answer questions from the users who have joined your sharing group',
    description2: 'Manage your sharing group, check the share received, and request renewals',
    button: 'Continue',
    buttonEnd: 'Go to Chat',
  },
  ServiceForm: {
    title: 'New group: {{name}}',
    custom: 'New custom group',
    upload: 'Add a cover image',
    modify: 'Change',
    category: 'Category',
    categoryPlaceholder: 'Choose a category',
    plans: 'Plans',
    plansPlaceholder: 'Select a plan',
    name: 'Group name',
    namePlaceholder: 'Name your group',
    nameCustomPlaceholder: 'What do you want to share?',
    description: 'Description',
    descriptionPlaceholder: 'Describe what you share',
    descriptionCustomPlaceholder: 'What is it, and how do members use it?',
    descriptionNowTvPlaceholder: 'Which channels does your pass have?',
    descriptionFreePlaceholder: 'What should members know?',
    timeframe: 'You pay for it',
    timeframePlaceholder: 'How often?',
    price_monthly: 'Full price per month',
    price_annual: 'Full price per year',
    priceInputPlaceholder: '0.00',
    priceDropdownPlaceholder: 'The plan sets it',
    slots: 'Slots you offer',
    slotsPlaceholder: 'How many?',
    slotsPromo: '{{slots}} (Promo Free for you)*',
    vaultletType: {
      title: 'How do members get in?',
      placeholder: 'Choose one',
      USERNAME_AND_PASSWORD: 'Username and Password',
      ADDRESS: 'Invite Link',
    },
    relationship: 'Who can join',
    relationshipPlaceholder: 'Choose who',
    selfAcceptance: 'People you invite are accepted',
    visibility: 'Visibility',
    visibilityPlaceholder: 'Everybody on Mivelo can find the group',
    agreeTo: "I'm allowed to share %% and will follow the ##",
    agreeToCustom: 'The provider of %% allows sharing it, and I will keep to its terms',
    agreeToUnnamed: 'The provider allows sharing it, and I will keep to its terms',
    tos: 'sharing rules',
    button: 'Publish the group',
    postScriptum: "Our team checks custom groups first. Others can join yours as soon as it's approved.",
    info: {
      annualRenewal: 'You pay for the subscription once a year. Your members pay their share every month.',
    },
    Tooltip: {
      price: 'This is the official && rate',
      slots: 'You can share this service with a maximum of && people excluding you',
      slotsForOne: 'You can share this service with a maximum of && person excluding you',
      selfAcceptance: "It can't be changed for now",
      visibility: 'A private group can only be found through your invitation',
    },
  },
  ServiceList: {
    title: 'What do you share?',
    custom: 'Custom',
    customHint: 'For whatever is not in this list',
    unsubscribable: "You can't create a $$ group because you are already sharing this service",
    closed: 'You can no longer create $$ groups',
  },
  UploadCoverModal: {
    title: 'Upload the cover image',
    description: 'Upload an image that represents the service you want to share',
    button: 'Upload image',
    precompiled: 'Or select one of the photos below',
    precompiledNoImage: 'Select one of the photos below',
    cover: 'Picture {{number}}',
  },
  Vaultlet: {
    AdminModal: {
      title: 'Your credentials',
      description: 'Save the credentials of && in your Vaultlet. Only members who have paid see them.',
      button: 'Continue',
      username: 'Email of {{name}}',
      password: 'Password of {{name}}',
      repeat: 'Repeat the password',
      differs: "The passwords don't match",
      find: 'Find your address',
      consent: "I'm allowed to share the credentials of {{name}} with my members",
      consentToRules:
        "I'm allowed to share the credentials of {{name}} with my members and will follow the <rules>sharing rules</rules>",
      consentMissing: 'We need your consent',
      reset: { later: 'Later' },
    },
    AdminConfirmModal: {
      title: 'Are they correct?',
      description: {
        header: 'After the payment',
        body: '&& the members of your group will see the credentials you entered and will be asked to &&',
        footer: 'check them',
      },
      button: { confirm: 'Publish the group', checkAgain: 'Check again' },
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    create: typeof texts;
  }
}
