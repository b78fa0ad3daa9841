/** Path of the steps that make up the trust level, in the language of the account. */
export const MISSIONS_PATH = '/missions/getMissionsDescriptions';
