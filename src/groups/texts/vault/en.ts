const texts = {
  EditVaultletModal: {
    cancel: 'Cancel',
  },
  Info: {
    CryptoStore: { unchanged: "You haven't changed anything" },
    EditVaultletModal: { saving: 'Your credentials are still being saved' },
  },
  Vaultlet: {
    PostRow: {
      title: 'Vaultlet Service',
      description: { admin: 'Save your credentials', saved: 'Credentials saved' },
    },
    Key: {
      tooltip: {
        default: {
          MISSING: 'Credentials not saved',
          UNKNOWN: 'Credentials not verified',
          VALID: 'Credentials confirmed',
          WRONG: 'Wrong credentials',
        },
        spotify: {
          MISSING: 'Address not saved',
          UNKNOWN: 'Address not confirmed',
          VALID: 'Address confirmed',
          WRONG: 'Incorrect address',
        },
      },
    },
    Joiners: {
      rating: { TRIAL: 'On trial', UNKNOWN: 'Not verified', VALID: 'Confirmed', WRONG: 'Incorrect' },
    },
    Manager: {
      status: { title: 'Credentials status:' },
      banner: {
        badRating:
          'Your joiners have verified the credentials you saved as incorrect.\nCheck the details you entered and, if necessary, update them',
      },
      button: { save: 'Update credentials', rate: 'Verify credentials', show: 'Show', copy: 'Copy' },
      ratings: {
        title: {
          admin: "Joiners' verifications",
          joiner: { rated: 'Ratings', not_rated: 'Your verification' },
        },
        description: {
          admin: 'Here you can see the verifications provided by your joiners to the credentials you saved',
          joiner: 'Help other Mivelo users understand if the group credentials are correct!',
        },
      },
    },
    joinerInfoMessage:
      'You can’t see the password set by the admin. You can just use it to access the shared service.',
    HowModal: {
      title: 'How does Vaultlet work?',
      description: 'Vaultlet safely saves credentials and allows users to verify if they work properly',
      button: 'Got it',
      instructions: {
        default: {
          not_rated: {
            title: 'Credentials not yet verified',
            description: 'The service credentials have not yet been verified by the group joiners',
          },
          correct: {
            title: 'Credentials confirmed',
            description: "The group's joiners confirmed the validity of the saved credentials",
          },
          wrong: {
            title: 'Incorrect credentials',
            description: "The saved credentials are incorrect and don't allow access to the shared service",
          },
        },
        spotify: {
          not_rated: {
            title: 'Address not confirmed',
            description: 'The address is missing, or nobody has confirmed it yet',
          },
          correct: { title: 'Address saved', description: 'Admin has saved his home address' },
          wrong: {
            title: 'Wrong address',
            description: 'The saved address is not authentic or is not the correct one',
          },
        },
      },
    },
    LetUsKnowModal: {
      title: 'Attention!',
      description:
        "You're about to see the credentials\nPlease try them, then come back here to let us know if they are valid",
      button: 'Got it',
    },
    RateModal: {
      title: 'Check the credentials',
      description:
        'Are the credentials provided by the admin correct?\nLet us know by choosing an option below',
      button: 'Verification',
      rating: { WRONG: 'Incorrect credentials', CORRECT: 'Correct credentials' },
    },
    BadRatingModal: {
      title: 'Problem with the credentials',
      description:
        'Your joiners have had problems with the credentials you saved on Vaultlet\n\nCheck that the data you have saved is correct',
      button: 'Continue',
    },
    JoinerEmailModal: {
      title: 'Email for %%',
      description:
        'Give admin the email you want to use to access &&: it will be communicated to admin via email and it will be saved in the group chat\n&&',
      button: 'Save the email address',
      footerDescription: 'Admin will send you an invitation link through chat or via email.',
      remember: 'Remember:',
      footer:
        "To correctly use the && plan, it's important that all members have set the same residence address.\n&&",
      footerRemember: 'You can find the address entered by admin inside Vaultlet',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'groups/vault': typeof texts;
  }
}
