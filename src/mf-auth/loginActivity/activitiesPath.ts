export const ACTIVITIES_PATH = '/loginActivityTracking/getLoginActivities';
