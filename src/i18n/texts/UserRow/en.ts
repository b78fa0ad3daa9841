/** What a screen reader calls the buttons beside a person. */
const texts = {
  profile: "{{name}}'s profile",
  accept: 'Accept {{name}}',
  contact: 'Message {{name}}',
  add: 'Add {{name}}',
  invite: 'Invite {{name}}',
  invited: '{{name}} is invited',
  remove: 'Remove {{name}}',
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    UserRow: typeof texts;
  }
}
