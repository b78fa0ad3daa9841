export const WELCOME_PATH = '/welcome_v2';

/** Numbered steps of the onboarding. Steps without an open route are skipped. */
export const WELCOME_STEPS = [WELCOME_PATH, '/welcome_v2/savings_v2', '/welcome_v2/contacts'] as const;
export const [, SAVINGS_STEP, CONTACTS_STEP] = WELCOME_STEPS;

/** Last page: join a group or create one. */
export const LAST_STEP = '/welcome_v2/sharings_v2';
