import { failureTexts } from '@/services/failureTexts';

const stillAdmin =
  'An error occurred: you cannot delete your account because you are the admin of an active or suspended group';
const stillMember =
  'An error occurred: you can not delete your account because you are the joiner of an active or suspended group';
const accountLimited =
  'We are not able to process your request. Your account has been limited in order to moderate the use of some features, as well as ensure their proper use on the platform.';
const { refused: somethingWrong } = failureTexts.en;
const tooManyTries = 'You have tried too many times without success, ask for a new code';
const tooManyRequests = 'You have made too many faulty tries, contact support for a new code';
const wrongCode = 'The verification code is not correct. Please try again';
const codeNotChecked = "We couldn't check the code. Please try again.";
const notWithdrawable = 'You cannot manually withdraw your credit now';
const paidOutByItself = `${notWithdrawable}. We will send you the money automatically as soon as all of it can be withdrawn.`;
const groupFull = 'This group is full. Look for another one with a free slot.';

const texts = {
  Error: {
    Generic: {
      SomethingWrongNew: 'Oops something went wrong, please try later: {{error}}',
    },
    Server: {
      VerifiedData: 'These details are verified. To change them, contact support.',
      MARKET_NOT_ALLOWED: 'This group is for people in another country',
      'Invalid cellphone': 'Invalid phone number',
      IsAdmin: stillAdmin,
      IsJoiner: stillMember,
      IS_ADMIN: stillAdmin,
      CREDIT_BLOCKED_AMOUNT_POSITIVE: stillAdmin,
      IS_JOINER: stillMember,
      BLOCKED_AMOUNT_POSITIVE: stillMember,
      MoneyOnWallet:
        'An error occurred: you can not delete your account because you still have money in your wallet',
      "Can't change cellphone if you pass same number":
        'This is already your phone number. Enter a different one.',
      'Cellphone already used by another user': 'This phone number is already used by another account',
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
      invalid_code: wrongCode,
      no_code_found: 'This code is no longer valid. Ask for a new one.',
    },
    CreditCard: {
      remove: "We couldn't remove your card. Please try again.",
    },
    Touchable: {
      clipboard: "Your device doesn't allow copying. Select the text and copy it yourself.",
      hidden: "Your device doesn't allow copying. Allow it in the settings, then try again.",
    },
    BANK_ACCOUNT_ALREADY_SAVED: 'This bank account (IBAN) is already connected to another user.',
    CELLPHONE_NOT_SET:
      'You must first save and verify your phone number in the Profile section before entering your IBAN',
    FeatureNotSupported: 'This feature is not available in your country',
    MOVEMENT_NOT_FOUND:
      "We can't find this transaction, so no money seems to have moved. Check your payment history before you try again.",
    MustPayout: accountLimited,
    MigrateNetflix: {
      ONLY_ONE_SLOT:
        'The selected plan includes 1 free slot, but you selected {{members}} members. Please update the plan or unselect some users.',
      TOO_MANY_JOINERS_SELECTED:
        'The selected plan includes {{totalSlots}} free slots, but you selected {{members}} members. Please update the plan or unselect some users.',
      ALREADY_PROCESSING: 'You already started the migration for the post',
      POST_NOT_FOUND: 'The post does not exist',
      SHARING_POST_NOT_ACTIVE: 'The post is inactive, to migrate it please reactivate the post',
      ALREADY_PROCESSED: 'The post is already migrated',
      SERVICE_NOT_ALLOWED: 'You cannot migrate the post',
      ALREADY_ADMIN_OF_SERVICE: 'You already have a post with the same service',
    },
    RiskManagementErrors: {
      Create: accountLimited,
      editPost: accountLimited,
      acceptRequest: accountLimited,
      writeChat: accountLimited,
    },
    AppReview: {
      rate: "We couldn't save your rating. Please try again.",
    },
    creationForm: {
      missingPlan: 'Choose a plan first',
    },
    ClosedCountryNotice: {
      error: 'An error occurred during the sending of the request',
      success: 'Request sent successfully',
    },
    Post: {
      CantReceiveRequests: 'Currently this group can’t receive other requests',
      suspended: 'This group is suspended. Look for another one to join.',
    },
    SocialMerge: {
      genericError: somethingWrong,
      alreadyConnected: 'Oops, Account already linked on the platform!',
      wrongEmail: somethingWrong,
    },
    ContactNetwork: {
      Header: {
        serviceSelection: 'To create a sharing group select a service',
      },
    },
    ContactsModule: {
      refuseInGroup: 'User cannot be removed because they are sharing a group with you',
      accept: 'An error occurred while accepting the invitation',
      refuse: 'An error occurred during the rejection/removal of the invitation/contact',
      send: 'There was a problem while sending the request',
    },
    CreateStore: {
      publish: {
        visibilityNotUpdatable: 'This type of service can’t be public',
        alreadyJoinedService: 'You already take part in a group for this service',
        duplicateShare: 'You already have a group for this service',
        serviceNotAllowed: "This service can't be shared at the moment",
        generic: "We couldn't create your group. Please try again.",
      },
    },
    CryptoStore: {
      decryptSymmetricKey: "We couldn't open the saved credentials. Please try again.",
      setVault: 'An error occurred while saving credentials',
    },
    DeleteAccountModal: {
      delete: "We couldn't delete your account. Please try again.",
    },
    PostEditTitle: {
      title: 'An error occurred while changing the title of the group',
    },
    EditPostModal: {
      accepted: "People you've accepted keep their slots. Choose a higher number.",
      delete: 'An error occurred while deleting the group',
      edit: 'An error occurred while changing the settings',
    },
    F4EPostBanner: {
      redeem: 'An error occurred while trying to redeem your promotional credit',
    },
    FacebookModal: {
      connect: 'There was a problem connecting your Facebook account',
    },
    Faqs: {
      sendQuestion: 'An error occurred while sending your message to the support team',
      sendQuestion1: "The support chat isn't available right now",
    },
    GoogleModal: {
      connect: 'There was a problem connecting your Google account',
    },
    ImageUpload: {
      size: 'The image you chose is larger than $$',
      notImage: 'The extension for the file you are trying to upload must be either JPEG or PNG',
      unreadable: "this picture can't be read",
      denied: "Mivelo can't use your camera or photos. Allow it in your phone's settings.",
    },
    SocialMergeErrors: {
      IMPORT_LIMITER_EXCEPTION_GOOGLE:
        "You've already updated your contacts using Google recently. Wait a few hours before making new attempts.",
      IMPORT_LIMITER_EXCEPTION_FACEBOOK:
        "You've already updated your contacts using Facebook recently. Wait a few hours before making new attempts.",
      GOOGLE_ID_ALREADY_CONNECTED: 'This Google account is already linked to another Mivelo account.',
      FACEBOOK_ID_ALREADY_CONNECTED: 'This Facebook account is already linked to another Mivelo account.',
      NO_SOCIAL_CONTACTS: 'No Mivelo members were found in your social contact list. Invite them to sign up!',
    },
    ModalAvatar: {
      change: 'An error occurred while changing the avatar',
      delete: "We couldn't remove your profile picture. Please try again.",
    },
    PostButton: {
      noPrice: "We can't see right now what this group costs. Try again later.",
      payFull: groupFull,
      unknown: "We can't open this group right now. Reload the page and try again.",
      unsubscribable: "You can't join groups for this service at the moment",
    },
    PostMembers: {
      kickJoiner: 'An error occurred during the removal of the joiner',
      rememberPayment: "We couldn't send the payment reminder. Please try again.",
    },
    PostMoreModal: {
      cancel: 'It is not possible to cancel an accepted request',
      quit: 'An error occurred while leaving the group',
    },
    PostPayment: {
      join: 'An error occurred while joining the group',
      pay: 'An error occurred during the payment process',
      setCard: "We couldn't save your card. Check the details and try again.",
      provider: "We can't reach the payment provider. Check your connection and try again.",
      unchecked: "We couldn't check price and card, so nothing was paid. Try again.",
      unanswered: "We don't know yet whether your payment arrived. Press again: you won't pay twice.",
      refused: '&&\nNothing was charged.',
      noConsent: "Your bank didn't get your consent. Try again or use another card.",
      PAYMENT_NOT_ALLOWED: 'You have no share to pay in this group any more',
      SHARING_POST_NOT_ACTIVE: "This group isn't active any more",
      SHARING_POST_FULL: groupFull,
      CARD_NOT_FOUND: 'You have no saved card any more. Add one, then pay again.',
      USER_NOT_AUTHORIZED: accountLimited,
    },
    PostStore: {
      cancelSuspension: "We couldn't reactivate the group. Please try again.",
    },
    ProfileModal: {
      update: 'An error occurred while updating your profile',
      NameEqualToSurname: "The first name can't be the same as the last name",
      InvalidName: 'Check your first name: 2 to 30 letters, no special characters',
      InvalidSurname: 'Check your last name: 2 to 30 letters, no special characters',
      EmailAlreadyUsed: 'This email address already belongs to another account',
      InvalidEmail: "This isn't a valid email address",
    },
    Receipt: {
      open: "We couldn't get the receipt. Please try again.",
    },
    Refund: {
      sendUltimatum: 'Error, try again later.',
    },
    RefundModal: {
      ask: "We couldn't send your refund request. Please try again.",
    },
    RefundStore: {
      cancelRefund: "We couldn't cancel your refund request. Please try again.",
    },
    RelationshipModal: {
      set: "The relationship type you selected doesn't match this user's groups you're already a member of",
    },
    Request: {
      accept: "It's not possible to accept the request since the group might be already full",
      SHARING_POST_NOT_ACTIVE: "This group isn't active any more",
      USER_NOT_AUTHORIZED: accountLimited,
      decline: "We couldn't reject the request. Please try again.",
      invalid: 'This request is no longer valid',
    },
    ServiceForm: {
      missingCover: 'Add a cover image to create your group',
      uploadCover: 'An error occurred while loading the cover image',
    },
    SharePostModal: {
      invite: 'An error occurred while sending the invitation request',
    },
    Vaultlet: {
      Store: {
        notInChat:
          "We've sent your email address to the admin. Check in the chat whether it has arrived there too.",
        sendJoinerEmailToAdmin: 'An error occurred while the email was being saved',
        setRating: 'An error occurred while verifying the credentials',
      },
    },
    VerifyEmailModal: {
      resend: 'There was a problem while sending the verification email',
    },
    VerifyPhoneModal: {
      emailNotVerified: 'Email not verified',
      verify: "We couldn't send you the code. Check the number and try again.",
      invalidCellphone: 'Invalid phone number',
      verifyCode: codeNotChecked,
      alreadyVerified: 'This phone number already exists',
      invalid_code: 'The verification code you entered is incorrect. Please try again',
      tooManyTries: tooManyTries,
      tooManyRequest: tooManyRequests,
      // The code check returns these errors in snake case.
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
    },
    VerifyIBANModal: {
      verifyCode: codeNotChecked,
      newCode: 'An error occurred when a new code was sent.',
      invalid_code: wrongCode,
      too_many_tries: tooManyTries,
      too_many_request: tooManyRequests,
      alreadyVerified: 'This IBAN is already verified',
    },
    WithdrawForm: {
      insufficentFunds: "You don't have enough funds to make a withdrawal.",
      disabled: {
        A: paidOutByItself,
        B: `${notWithdrawable}. You can ask for the transfer once all of it can be withdrawn.`,
        unknown: notWithdrawable,
        J: 'You have already requested the transfer of the money in your wallet. Your request will be processed by one of our operators within a few days.',
      },
    },
    VerifyFeedbackModal: {
      verify: 'There was an error while submitting feedback',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/errors': typeof texts;
  }
}
