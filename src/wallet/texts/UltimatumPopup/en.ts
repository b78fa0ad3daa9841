const texts = {
  SEND_ULTIMATUM: {
    title: 'SEND AN ALERT TO THE ADMIN',
    description1: 'Before leaving this group, send an alert to the admin of the group',
    description2:
      'The admin will receive a notification via SMS or WhatsApp explaining you need help with the shared subscription.',
    cta: 'CONTINUE',
  },
  WRITE_MESSAGE: {
    title: 'WRITE THE ALERT MESSAGE',
    description1: 'The admin will be solicited to support you using the shared service.',
    label: 'Message',
    placeholder: 'message...',
    cta: 'SEND',
  },
  WAITING_ADMIN: {
    title: 'ALERT SENT',
    description1: 'An SMS and/or WhatsApp message was sent to the admin of this group.',
    description2: 'Wait for the admin to help you.',
    description3: 'Important note: you can request a refund after 12 hours from sending this alert',
    cta: 'OK, GOT IT',
  },
  ADMIN_ALERT: {
    title: 'YOU HAVE RECEIVED AN ALERT',
    someone: 'A joiner',
    description1: ' sent to you an alert in the chat of your group',
    label: 'Message',
    cta: 'HELP HIM OUT!',
    key_missing_message: 'Look in the group chat.',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    UltimatumPopup: typeof texts;
  }
}
