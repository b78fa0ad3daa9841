import providerMessages from '@/kit/payment/providerMessages/en';

const texts = {
  AccountSettings: {
    accountTitle: 'Profile',
    genericTitle: 'General Information',
    interestsTitle: 'Interests',
    privacyTitle: 'Privacy',
    notificationsTitle: 'Notifications',
    appTitle: 'Application',
    exitTitle: 'Exit the Application',
    exitDesc: 'Are you sure you want to exit?',
    exitButton: 'Yes, exit',
    picture: 'Change your profile picture',
    nameTitle: 'First Name',
    namePlaceholder: 'e.g. Tom',
    surnameTitle: 'Last Name',
    surnamePlaceholder: 'Stewart',
    emailTitle: 'Email address',
    emailPlaceholder: 'e.g. tom.stewart@example.com',
    cellphoneTitle: 'Phone number',
    cellphonePlaceholder: 'e.g. +441632960565',
    cellphoneAddTitle: 'Add',
    birthdayTitle: 'Date of birth',
    birthdayPlaceholder: 'e.g. 17th March, 1987',
    countryBirthTitle: 'Country of birth',
    countryBirthPlaceholder: 'e.g. United Kingdom',
    countryResidenceTitle: 'Country of residence',
    countryResidencePlaceholder: 'e.g. United Kingdom',
    stateTitle: 'State',
    statePlaceholder: 'Alabama',
    cityTitle: 'Current city',
    coursesTitle: 'Courses',
    coworkingTitle: 'Co-Working',
    designTitle: 'Design',
    filmSeriesTitle: 'TV Series',
    gamingTitle: 'Games',
    healthFitnessTitle: 'Health and Wellbeing',
    managementTitle: 'Administration',
    marketingTitle: 'Marketing',
    musicTitle: 'Music',
    photographyTitle: 'Photography',
    sportTitle: 'Sport',
    technologyTitle: 'Technology',
    emailChannelTitle: 'Via email',
    facebookChannelTitle: 'Via Facebook',
    whatsappChannelTitle: 'Via WhatsApp',
    newJoinersTitle: 'New Participants',
    onMySharingPostsTitle: 'Sharing Groups',
    onPaymentsTitle: 'Payments',
    onPromotionsTitle: 'Promotion',
    privacyProfileTitle: 'Show your profile to',
    privacyContactsTitle: 'Show your contacts to',
    privacyAll: 'All',
    privacyFriends: 'Friends',
    privacyMe: 'Only me',
    change: 'Change password',
    read: 'Read our ##',
    privacyPolicy: 'Privacy Policy',
    tos: 'Terms of Service',
    appLanguageTitle: 'Application language',
    tutorialTitle: 'Show the tutorials again',
    mobileBandwidthSavingsTitle: 'Data Savings',
    version: 'Application version number',
    delete: 'Delete account',
  },
  AccountSettingsTab: {
    button: 'Save changes',
  },
  Form: {
    forExample: 'e.g. ',
    address: {
      title: 'Home address',
    },
    cap: {
      title: 'Zip Code',
    },
  },
  LogoutDialog: {
    title: 'Log out of your account',
    description: 'Click CONFIRM if you are sure you want to log out of your account',
  },
  security: {
    password: 'Reset Password',
    activity: 'Login Activity',
    devices: 'Registered Devices',
  },
  Settings: {
    notifications: 'Notifications',
    security: 'Security',
    privacy: 'Privacy',
    language: 'Language',
    info: 'Info',
    close: 'Close Account',
  },
  Error: {
    Stripe: providerMessages,
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'account/settings': typeof texts;
  }
}
