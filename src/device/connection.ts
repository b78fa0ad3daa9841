/** What the device last said about its network. */
export const connection = { isOnline: true };
