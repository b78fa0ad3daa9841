const texts = {
  ForgotPassword: {
    back: 'Go back',
    button: 'REQUEST INSTRUCTIONS',
    description: 'Enter your email to receive instructions on how to reset your password',
    emailPlaceholder: 'e.g. alex@example.com',
    title: 'Forgot password?',
  },
  Login: {
    button: 'Login',
    title: 'Welcome back',
    loader: 'Just a moment…',
  },
  LoginOrSignup: {
    Login: {
      title: 'Login with',
      button: 'Login',
      question: 'Signup',
      orText: 'or',
      newAccountOrLogin: 'Don’t have an account?',
      forgotPassword: 'Forgot password?',
      noCredential: 'Incorrect email or password.',
      passwordExpired: 'Password expired.',
      password: 'Password',
      ratingText: '<strong>{{value}}</strong> out of {{maxValue}}',
      appValuation: '<strong>Excellent</strong>',
    },
    Signup: {
      title: 'Signup with',
      button: 'Continue',
      question: 'Login',
      newAccountOrLogin: 'Already have an account?',
      name: 'Name',
      orText: 'or',
      surname: 'Surname',
      password: 'Password (min 8 characters)',
      email: 'Email address',
      promo_Alert:
        '<strong>Congratulations!</strong> A discount of {{amount}} has been added to your account!',
    },
    CompleteSignup: {
      title: 'Complete registration',
      dateOfBirth: 'Date of birth',
      countryResidence: 'Country',
      stateResidence: 'State',
      cityResidence: 'City',
      promoCode: 'Do you have a promo code?',
      informativeMessage: 'You decide whether we write to you. You can change your mind in your settings.',
      checkBox: "I'd like to get news and offers from Mivelo",
      button: 'Create account',
      isUnderAge: 'To create a Mivelo account you must be at least 18 years old.',
      tos: 'I accept the <Link href="{{tos}}">Terms of Use</Link> and I have read the <Link href="{{pp}}">Privacy Policy</Link>',
      day: 'Day',
      month: 'Month',
      orText: 'or',
      year: 'Year',
      countryTitle: 'Where do you live?',
      insertPromoCode: 'Promo code',
      question: 'Login',
    },
    Image: {
      signup: "Signup, it's free",
      description: 'Create your account and share the cost of the services you love',
      bonus: 'bonuses',
      moneyEarned: 'earnt',
      trustPilotReview: 'reviews on',
    },
    wrongPromoCode: 'Invalid code',
    emailAddress: 'Email address',
    continueWithGoogle: 'Google',
    continueWithFacebook: 'Facebook',
    continueWithApple: 'Apple',
    Errors: {
      Name: {
        is: "The name must only contain (a-zA-Z',.- ).",
        equalsSurname: 'The name cannot be equal to the surname.',
        name_min_len: 'The name must be at least 2 characters long.',
      },
      Surname: {
        is: "The surname must only contain (a-zA-Z',.- ).",
        equalsName: 'The surname cannot be equal to the name.',
        surname_min_len: 'The surname must be at least 2 characters long.',
      },
      Email: {
        regexp: 'Enter a valid email address.',
      },
      Password: {
        min_len: 'At least 8 characters.',
        max_len: 'Max 40 characters.',
        number: 'At least one number.',
        lower: 'At least one lowercase letter.',
        upper: 'At least one uppercase letter.',
      },
      Country: {
        isEmpty: 'Select a valid Country.',
      },
      State: {
        isEmpty: 'Select a valid State.',
      },
      City: {
        isEmpty: 'Select a valid City.',
      },
      required: 'This field is required',
    },
  },
  NewForgotPasswordModal: {
    title: 'Reset Password',
    placeholder: 'Email',
    buttonBack: 'back to login page',
    buttonContinue: 'send the reset email',
    Errors: {
      email_not_valid: 'provide a valid email address.',
    },
    Success: {
      first: 'We have sent an email to',
      second: 'to reset your password.',
    },
  },
  ResetPassword: {
    buttonReset: 'Save',
    description: 'Enter your new password and make sure to store it in a secure place',
    login: 'Or Log in',
    password: 'New password',
    title: 'Reset your password',
    email: 'Current email address',
  },
  VerifyEmail: {
    message: "We're verifying your email…",
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/firstTexts/logIn': typeof texts;
  }
}
