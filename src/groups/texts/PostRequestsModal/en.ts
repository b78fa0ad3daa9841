const texts = {
  title: 'Your requests',
  description: 'Here you can see the requests received for your sharing group',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    PostRequestsModal: typeof texts;
  }
}
