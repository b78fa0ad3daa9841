const texts = {
  AccountTrust: {
    Tooltip: {
      missionsTitle: 'Missions',
      missionsDescription: 'Things you can do yourself. Each one counts as soon as it is done.',
      achievementsTitle: 'Achievements',
      achievementsDescription: 'You unlock them by sharing regularly and keeping others happy.',
      malusTitle: 'Malus',
      malusDescription: 'They take points away for as long as they last.',
    },
    trustLevelTitle: 'Trust Level',
    trustLevelDescription:
      'Your Trust Level allows other users to understand if you are a reliable person with whom to share.\nYou can increase your Trust Level by completing the Missions and unlocking Achievements',
    progressProfile: 'Profile: {{value}} Complete',
    progressMissions: 'Missions and Achievements: {{value}}',
    missionsTitle: 'Missions',
    missionsDescription: 'Complete these tasks to increase your Trust level',
    achievementsTitle: 'Achievements',
    achievementsDescription: 'Reach these Achievements to increase your Trust level',
    malusTitle: 'Malus',
    malusDescription: 'Beware these activities will decrease your Trust level',
    missionDone: 'Done',
    malusApplies: 'Applies now',
    showMore: 'Show more',
    showLess: 'Show less',
  },
  ConnectAccount: {
    requests: 'The people you know there who use Mivelo will get a contact request from you',
  },
  FacebookModal: {
    title: 'Link your Facebook',
    description: 'Click CONFIRM to continue with the linking or click GO BACK',
  },
  GoogleModal: {
    title: 'Link your Google account',
    description: 'Click CONFIRM to continue with the link or click GO BACK',
  },
  MissionCompleteModal: {
    title: '&&',
    description: 'Congratulations, you have completed this mission!',
    button: 'Close',
  },
  VerifyEmailModal: {
    main: {
      title: 'Take a look at your email inbox',
      description:
        'Click on the link in the email we sent you.\nBy confirming your email address you allow us to send you notifications and information regarding the platform and your sharing groups',
    },
    email: { old: { title: 'Current email address' } },
    buttonResend: 'Resend email',
  },
};

export default texts;

declare module '@/i18n/Texts' {
  interface Texts {
    'account/trust': typeof texts;
  }
}
