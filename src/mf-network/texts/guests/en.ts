/**
 * English texts for the sign-in popup and the preview of a sharing group, which also set the shape
 * that the Spanish, Italian and Portuguese files must satisfy. A suffix after an underscore marks
 * a variant of a text, such as `frequency_annual` or a path as in `title_/social`. Variants are
 * whole texts, not additions: `description_vaultlet` repeats the sentence of `description` before
 * it says where the login information is. Names in double braces and the numbered `<2>` tags are
 * format, not wording, so translations must keep them. The type check can't notice if they change,
 * since each value is just a string.
 */
export default {
  'sing-in': 'Sign In',
  'sing-up': 'Register',
  RegisterOrLoginPopup: {
    title: '',
    'title_/sharings/pending': 'Manage your Groups',
    'title_/social': 'Manage your Contacts',
    description: '',
    'description_/sharings/pending': 'In this section you can manage your sharing groups.',
    'description_/social': 'In this section you can manage your contacts.',
    description2: 'Sign up or login to continue.',
    register: 'Sign up',
    login: 'Already have an account?',
    join: 'Login',
  },
  SharingPreviewPanel: {
    caption: 'Share the cost of',
    close: 'Close',
    frequency: 'Subscription:',
    frequency_monthly: 'Monthly subscription:',
    frequency_annual: 'Annual subscription:',
    join: 'Join',
    priceDetails: '',
    priceDetails_monthly: 'You will pay {{price}} per month to access {{title}}.',
    priceDetails_annual: 'You will pay {{price}} per year to access {{title}}.',
    priceDetailsMessage: 'You are not bound to remain in the group. You can leave it at any time.',
    admin: 'Admin',
    'admin-activity-last-access-title': 'Last access:',
    'admin-info-trust': 'Trust Level: <2>{{trust}}%</2>',
    'admin-info-email': 'Email address verified',
    'admin-info-cellphone': 'Phone number verified',
    'admin-info-document': 'Document verified',
    yes: 'Yes',
    no: 'No',
    joiners: 'Joiners:',
    'action-how': 'How sharing works',
    'action-info': 'Info about {{ serviceName }}',
    'action-admin': 'People you will share with',
    'other-questions': 'Any other questions?',
    HowWork: {
      title: 'How sharing works',
      item: {
        0: {
          title: 'Joining is simple!',
          description:
            'Click on the “JOIN” button on the bottom to sign in. Send your request to join and pay your sum of {{ price }}',
        },
        1: {
          title: 'What you get by participating',
          description: 'Once you have paid your sum, you will have access to <2>{{ serviceName }}</2>.',
          description_vaultlet:
            'Once you have paid your sum, you will have access to <2>{{ serviceName }}</2>. You will find login information in the group chat or safely stored on our Vaultlet service.',
        },
        2: {
          title: 'Additional information',
          description1:
            'You are not constrained to the service and you can leave your sharing group at any time.',
          description2:
            'We remind you that if you have any problems, you can ask for a refund of your sum within 25 days.',
        },
      },
    },
    InfoService: {
      title: 'Info about {{ serviceName }}',
      item: {
        0: { title: 'Can be shared with', li: '{{ slots }} people' },
        1: { title: 'Total amount', li: '{{ price }} per person' },
        2: { title: 'Website' },
      },
    },
  },
};
