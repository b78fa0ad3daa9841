const texts = {
  AdBlockCard: {
    row1: 'Oops...',
    row2: 'You are using an Ad Blocker',
    row3: 'remove it to discover the promotion for you',
  },
  CrowdfundingCard: {
    title: 'BECOME A SHAREHOLDER',
    subtitle1: 'of Mivelo!',
    subtitle2: 'We already raised',
    subtitle3: 'more than {{amount}}!',
    description:
      'More than {{users}} have invested in Mivelo. You can become a shareholder starting from {{amount}}',
    users: '{{customers}} people',
  },
  CrowdfundingModal: {
    title: 'Own part of Mivelo!',
    message1: 'More than {{users}} have already invested in Mivelo and we have raised more than {{amount}}!',
    message2:
      'We have made a video that explains what investing entails, why we think you should invest and how to do it easily.',
    message3: 'Click on the button and find out how to become a shareholder.',
    skip: 'Skip this step',
    findMore: 'DISCOVER MORE',
  },
  DisneyPlusCard: {
    title: 'Click on this image and buy an €89.99 annual plan or an €8.99 monthly plan',
  },
  DisneyPlusLanding: {
    title: 'Try Disney+ free for 7 days and then start sharing!',
    descriptionTitle:
      'We recommend that you try Disney+ for free before creating or joining a sharing group.',
    footer:
      'Once the trial is over, create a sharing group and your subscription && will cost you only §§ per month!',
    saving: 'shared with others',
    skip: 'Skip this step',
    buttonPurchase: 'Start the free trial',
  },
  F4E: {
    Landing: {
      header: {
        left: {
          Title: {
            single: 'Your favourite services\nfree for && month',
            multiple: 'Your favourite services\nfree for && months',
          },
        },
        right: {
          title: 'Start by creating\na sharing group',
          service: 'Choose the service to share',
          custom: 'Custom',
          button: 'Activate promotion',
        },
      },
      body: {
        title: 'To activate the promotion you just need to follow some simple steps:',
        step: {
          1: { content: 'Create a public group and fill\nall the free slots' },
          2: { content: 'Maintain a full\ngroup for 30 days' },
          3: {
            Content: {
              single: 'Mivelo gives you\n&& month of your subscription!',
              multiple: 'Mivelo gives you\n&& months of your subscription!',
            },
          },
        },
      },
      footer: 'See the ##',
      tos: 'Terms and Conditions',
      over: {
        title: 'This promotion is for your first group',
        titleWithoutGroup: "This promotion isn't available to you",
        button: 'See what you can share',
      },
    },
  },
  NetworkBanner: {
    surfsharkTitle: 'Protect your online privacy',
    surfsharkButton: 'Get VPN',
    surfsharkDescription: '30 days money back guarantee',
  },
  PromoHistory: {
    kind: 'Promotion',
  },
  PromotionToken: {
    createdAt: 'received on &&',
    deletedAt: 'deleted on &&',
    receivedFrom: 'received from &&',
    redeemedAt: 'used on &&',
    promo: {
      auto_promo: 'Promo',
      cross_selling_promo_joiner: 'Black Friday',
      free_4_ever: 'Free for you',
      negative_balance_alignment_2019: 'Credit note',
      promo_black_friday: 'Promo',
      refund_token: 'Transaction Costs',
      viral_loop: 'Referral Program',
      viral_loop_init: 'Referral Program',
      viral_loop_v2: 'Referral Program',
      viral_loop_welcome: 'Referral Program',
    },
    status: {
      active: 'Active',
      all: 'All',
      invalid: 'Invalid',
      paused: 'On hold',
      pending: 'Pending',
      progress: 'In progress',
      redeem: 'Redeemed',
      refund_failed: 'Refund failed',
      refund_pending: 'Refund pending',
      refunded: 'Refunded',
      used: 'Used',
    },
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'promo/campaigns': typeof texts;
  }
}
