/** Where the welcome of a new user begins. */
export const WELCOME = '/welcome_v2';

/** The numbered steps of the welcome. One that isn't built is passed over. */
export const WELCOME_STEPS = [WELCOME, '/welcome_v2/savings_v2', '/welcome_v2/contacts'] as const;
export const [, SAVINGS_STEP, CONTACTS_STEP] = WELCOME_STEPS;

/** The last page: join a group, or open one. */
export const LAST_STEP = '/welcome_v2/sharings_v2';
