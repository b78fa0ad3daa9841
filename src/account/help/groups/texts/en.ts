const texts = {
  PostFaqs: {
    title: 'Frequently Asked Questions',
    description: 'Sharing Group',
    cardPayment: {
      title: 'Do I pay as soon as I save my card?',
      description:
        'No. We only keep your card ready. You pay your first share yourself, once the admin has accepted you. The next ones are charged to your card automatically until you leave the group.',
    },
    adminTrust: {
      title: 'How do I know that I can trust the admin?',
      description:
        "Look at the admin's profile: it shows how reliable they are, what other members think of them, and whether their details are verified. You can also ask questions in the group's chat once you are in.",
    },
    multipleRequests: {
      title: 'If I ask to join several groups, do I pay for all of them?',
      description:
        "No. A request costs nothing. You pay only in the groups that have accepted you and that you really want to join. You can take back the other requests on the groups' pages.",
    },
    accepted: {
      title: 'What happens when the admin accepts me?',
      description:
        "You can pay your share on the group's page, as long as there is a free slot. Then you are a member, and find the credentials or the invitation in the Vaultlet or the group's chat. If they aren't there yet, write to the admin in the chat.",
    },
    loseMoney: {
      title: 'Can I lose my money?',
      description:
        "Your payment is protected. We keep it for 25 days before the admin receives it. If the service doesn't work and the admin can't help you, ask for a refund within that time.",
    },
    paypal: {
      title: "Why can't I pay with PayPal?",
      description:
        'Each payment has to wait safely until you have had access to the service, and shares can renew by themselves. We can do that with cards only.',
    },
    adminScam: {
      title: 'What protects me from fraud?',
      description:
        "Admins only get the money after 25 days, and have to prove who they are before they can withdraw it. Always pay through Mivelo: nobody may ask you to pay elsewhere, and we couldn't refund you. If it happens, report it to us.",
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'account/help/groups': typeof texts;
  }
}
