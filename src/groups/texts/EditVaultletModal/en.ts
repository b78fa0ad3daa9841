const texts = {
  title: 'Enable Vaultlet',
  body: 'Save your credentials to access {{name}}',
  cancel: 'Cancel',
  back: 'Back',
  save: 'Save',
  username: 'Username/Email',
  password: 'Password',
  link: 'Invitation link',
  address: 'Residential address',
  description: {
    title: 'What is it?',
    body: 'Vaultlet is a virtual safe where you can save your credentials to access the sharing service. Only those who have paid their share can see and rate the credentials.',
  },
  vaultletType: {
    USERNAME_AND_PASSWORD: {
      title: 'Username and Password',
      description: 'When you need Username and Password to log in',
    },
    ADDRESS: {
      title: 'Invitation Link',
      description: 'When you can use the invitation link to invite other joiners',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    EditVaultletModal: typeof texts;
  }
}
