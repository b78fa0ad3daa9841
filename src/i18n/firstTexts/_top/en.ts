import inEnglish from './inEnglish';

const texts = {
  find: 'Find',
  continue: 'Continue',
  'NavBar.items.network': 'Network',
  'NavBar.items.groups': 'Groups',
  'NavBar.items.social': 'Contacts',
  'NavBar.items.menu': 'Menu',
  'NavBar.items.help': inEnglish['NavBar.items.help'],
  appVersion: 'App Version',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    _top: typeof texts;
  }
}
