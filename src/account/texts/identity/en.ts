const texts = {
  DeleteAccountModal: {
    title: 'Confirm deletion',
    description:
      'By confirming this operation, your account will be closed, all the features of your account and the related data will no longer be accessible.\n\nAre you sure you want to proceed?',
  },
  DeleteAccountModalWithMoney: {
    title: 'Confirm deletion',
    description:
      'Your account wallet still has withdrawable money. You will be charged a management fee equal to %% to close your account.',
    tooLittle: {
      title: 'Confirm deletion',
      description:
        "You still have %% in your wallet. That's too little to withdraw, and you will lose it if you close your account.",
    },
  },
  DeleteAccountValidationModal: {
    title: 'SECURITY VERIFICATION',
    description: 'We sent a verification code to {{provider}} to verify your identity.',
    codeField: 'Enter the code',
    codePlaceholder: 'e.g. ABCDE',
    confirm: 'Confirm',
    resend: 'Resend the code',
  },
  ModalAvatar: {
    title: 'Profile Image Settings',
    description:
      'Here you can easily manage your profile image. Choose between uploading a new one or removing the current one',
    upload: 'UPLOAD',
    remove: 'REMOVE',
  },
  PasswordModal: {
    title: 'Reset Password',
    email: 'Email address',
    loggedOut:
      "This also logs you out, and what you haven't sent yet is lost. First make sure that you can read emails sent to this address.",
    button: 'Send The Reset Email',
  },
  ProfileModal: {
    title: 'Complete your profile',
    description: 'Enter the missing information in order to proceed',
    name: 'First Name',
    namePlaceholder: 'e.g. Tom',
    surname: 'Last Name',
    surnamePlaceholder: 'Stewart',
    countryResidence: 'Country of Residence',
    countryResidencePlaceholder: 'United Kingdom',
    countryBirth: 'Country of birth',
    countryBirthPlaceholder: 'United Kingdom',
    city: 'City',
    cityPlaceholder: 'e.g. London',
    birthday: 'Date of birth',
    birthdayPlaceholder: 'e.g. 17th March, 1987',
    button: 'Update and continue',
  },
  Error: {
    DeleteAccountModal: {
      balance: "We couldn't check whether there is money left in your wallet. Please try again.",
      code: 'Something went wrong while sending you the code. Please try again.',
      MONEY_ON_ITS_WAY:
        'Money of yours is still on its way. You can delete your account once it has arrived.',
      unknown:
        "The connection dropped, so we don't know yet whether your account has been deleted. Please try again.",
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'account/identity': typeof texts;
  }
}
