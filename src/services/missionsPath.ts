/** Where the service lists what the trust level is made of, in the account's language. */
export const MISSIONS_PATH = '/missions/getMissionsDescriptions';
