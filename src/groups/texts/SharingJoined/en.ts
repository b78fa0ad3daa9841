const texts = {
  empty: "You haven't joined any group yet",
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    SharingJoined: typeof texts;
  }
}
