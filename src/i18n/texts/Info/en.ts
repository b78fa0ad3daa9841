const texts = {
  AccountTrust: {
    info: 'Complete your profile and your missions to raise your trust level',
  },
  VerifyIBANModal: {
    newCode: 'We sent you a new verification code. You should be getting it shortly.',
  },
  CreateStore: {
    uploadCover: 'The cover image is being uploaded',
  },
  PostButton: {
    ended: 'This group has ended',
    kicked: 'You have been removed from this group. Look for another one to join.',
    ownedFull: 'Congratulations! This group is full',
    pending: 'The admin still has to answer your request',
    quit: 'You will leave this group when your share expires. Until then you can use the service.',
    suspended: 'This group is suspended at the moment',
    submitted: 'Payment in progress, reload the page',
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
    pending: "We're checking your document. You can withdraw as soon as it's approved.",
  },
  WithdrawDocumentType: {
    disabled: "This document isn't accepted in your country. Choose another one.",
  },
  WithdrawForm: {
    uploadDocument: 'Your document is being uploaded',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    Info: typeof texts;
  }
}
