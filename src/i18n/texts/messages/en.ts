const accountDeleted = 'Your account has been successfully deleted';
const groupLeft = 'You have successfully left the group';

const texts = {
  Info: {
    RefundStore: {
      answered: 'Your refund request has already been answered',
    },
    VerifyIBANModal: {
      newCode: 'We sent you a new verification code. You should be getting it shortly.',
    },
    PostButton: {
      kicked: 'You have been removed from this group. Look for another one to join.',
      ownedFull: 'Congratulations! This group is full',
      ownInReview: "We're still checking your group. You can invite people as soon as it's approved.",
      pending: 'The admin still has to answer your request',
      quit: 'You will leave this group when your share expires. Until then you can use the service.',
      suspended: 'This group takes no new members or payments',
      submitted: 'Payment in progress, reload the page',
    },
    PostPayment: {
      totalChanged: 'The price has changed meanwhile. Have a look, then confirm again.',
      cardChanged: 'Your saved card has changed meanwhile. Have a look, then confirm again.',
    },
    SettingStore: {
      changeAvatar: 'The profile picture is being uploaded',
    },
    Vaultlet: {
      PostRow: {
        onPress: {
          empty: "This group's admin hasn't saved their credentials yet",
          not_authorized: "Only this group's active members can see the service credentials",
        },
      },
    },
    Withdraw: {
      sending: "We're requesting your withdrawal of %%",
      onWay: 'Your withdrawal of %% is on its way to your bank. We tell you how it ends.',
    },
  },
  Success: {
    ClosedCountryNotice: {
      error: 'An error occurred during the sending of the request',
      success: 'Request sent successfully',
    },
    ContactsModule: {
      accept: 'The invitation was accepted',
      refuse: 'The contact or invitation has been successfully removed!',
      send: 'The request has been sent!',
    },
    CryptoStore: {
      setVault: 'Credentials encrypted and saved successfully',
    },
    DeleteAccountModal: {
      delete: accountDeleted,
      DELETING: accountDeleted,
      VERIFICATION_SENT_SMS:
        'We sent a verification code to the phone number {{phone}} to verify your identity.',
      VERIFICATION_SENT_EMAIL:
        'We sent a verification code to the email address {{email}} to verify your identity.',
    },
    PostEditTitle: {
      title: 'The title has been successfully updated',
    },
    EditPostModal: {
      delete: 'The group has been successfully suspended',
      edit: 'The group settings have been changed successfully',
    },
    F4EPostBanner: {
      redeem: 'The promotional credit obtained with “Free for you” was successfully redeemed',
    },
    FacebookModal: {
      connect: 'Your Facebook account has been successfully connected!',
    },
    Faqs: {
      sendQuestion: 'The message was successfully sent to the support team',
    },
    GoogleModal: {
      connect: 'Your Google account has been successfully connected!',
    },
    ModalAvatar: {
      change: 'Your profile picture has been successfully changed',
      delete: 'Your profile picture has been removed',
    },
    PasswordModal: {
      update: 'We have sent an email to %% to reset your password.',
    },
    PostMembers: {
      kickJoiner: 'Done! The user will be removed on the reported date',
      kickUser: 'The user has been removed from the group',
    },
    PostMoreModal: {
      cancel: 'The request was successfully canceled',
      quit: groupLeft,
    },
    PostStore: {
      cancelSuspension: 'The group has been successfully reactivated',
    },
    ProfileModal: {
      update: 'Your profile information has been successfully updated',
    },
    RefundModal: {
      ask: 'Your refund request has been sent',
    },
    RefundStore: {
      cancelRefund: 'Your refund request has been cancelled',
    },
    RelationshipModal: {
      set: 'The relationship with the user has been successfully changed',
    },
    Request: {
      accept: 'The request was accepted!',
      decline: 'The request was rejected',
    },
    Touchable: {
      clipboard: 'Successfully copied to clipboard.',
    },
    Vaultlet: {
      Store: {
        sendJoinerEmailToAdmin: 'The email has been successfully saved in the group chat',
        setRating: 'Your verification credentials have been successfully saved',
      },
      message: 'You can send me the invite link to && or here in chat, thanks!',
    },
    VerifyEmailModal: {
      resend:
        "The verification email has been sent to your address. If you don't see it, please check the spam folder",
    },
    VerifyPhoneModal: {
      verifyCode: 'Your phone number has been successfully verified!',
    },
    VerifyIBANModal: {
      verifyCode: 'Your IBAN has been successfully verified!',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'i18n/messages': typeof texts;
  }
}
