const texts = {
  Rules: {
    title: 'Sharing Rules',
    scope: 'Scope of sharing',
    mode: 'Sharing mode',
    scopes: {
      household:
        'The plan is for people who live together. Everybody in the group uses it only for themselves and passes nothing on.',
      family:
        'The plan is for the members of one family group, as its provider defines it. Each of them has a place of their own.',
      licence:
        'The licence covers a number of devices. The admin shares it with people they trust, and each uses only the devices agreed on.',
    },
    modes: {
      profiles:
        "The admin saves the credentials in the Vaultlet, and everybody uses a profile of their own. Don't change the password, and don't touch other people's profiles.",
      invitation:
        'The admin invites you to the plan, and you join with an account of your own. No password is shared.',
      installation:
        'The admin gives you access through the Vaultlet, and you install the app on your devices.',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'checkout/rules': typeof texts;
  }
}
