/** Where the user's latest log-ins are. */
export const ACTIVITIES_PATH = '/loginActivityTracking/getLoginActivities';
